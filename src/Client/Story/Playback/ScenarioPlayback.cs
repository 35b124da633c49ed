namespace VEM.Story;

/// <summary>Plays a scenario over the current screen.</summary>
public sealed class ScenarioPlayback(ActionPresenter owner) : ActionPart(owner)
{
    /// <summary>
    /// Plays the scenario, and reports to the server how it was read. Afterwards the screen is covered in black (unless a dialog had to tell
    /// of a failed report), header and footer are hidden, and all music has stopped. An empty scenario changes nothing.
    /// </summary>
    /// <returns>How the scenario was read.</returns>
    public async Task<ScenarioEnd> Play(FirstScenarioData scenario, bool loadVoice = true)
    {
        if (scenario.IsEmpty)
            return default;
        ScenarioEnd end = default;
        await Cover(async () =>
        {
            CancellationToken gone = Gone;
            using IDisposable quiet = HoldBackNotices();
            await Task.WhenAll(HeaderController.Hide(), FooterController.Hide());
            end = await AdventureController.PlayAdv(scenario.AdvFileName!, scenario.AdvLabelName!, loadVoice, gone);
        });
        // The player continues even if the server refuses the report.
        var report = new StorySaveDataRequest(scenario.AdvId, end.IsSkip, end.IsFast, loadVoice);
        return end with { IsReported = await TryFetch(ApiName.StoryDataSave, report) is not null };
    }
}
