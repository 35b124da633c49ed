namespace VEM.SceneManagement;

public abstract partial class ActionPresenter
{
    /// <summary>
    /// Plays a scenario over the screen, and reports how it was read. When it returns the picture is under the black cover, header
    /// and footer are hidden and all music has stopped. An empty scenario changes nothing.
    /// </summary>
    /// <returns>How it was read.</returns>
    protected async Task<ScenarioEnd> PlayScenario(FirstScenarioData scenario, bool loadVoice = true)
    {
        if (scenario.IsEmpty)
            return default;
        ScenarioEnd end = default;
        await Cover(async () =>
        {
            CancellationToken alive = Alive;
            using IDisposable quiet = GameManager.Instance.MissionNoticeManager.HoldBack();
            await Task.WhenAll(HeaderController.Hide(), FooterController.Hide());
            end = await AdventureController.PlayAdv(scenario.AdvFileName!, scenario.AdvLabelName!, loadVoice, alive);
        });
        // Whatever becomes of the report, the player goes on.
        var report = new StorySaveDataRequest(scenario.AdvId, end.IsSkip, end.IsFast, loadVoice);
        await TryFetch(ApiName.StoryDataSave, report);
        return end;
    }
}
