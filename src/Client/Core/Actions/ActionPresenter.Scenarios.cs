namespace VEM.SceneManagement;

public abstract partial class ActionPresenter
{
    /// <summary>
    /// Plays a scenario over the screen, and reports how it was read. Header and footer are hidden and all music has stopped when
    /// it returns; an empty scenario changes nothing.
    /// </summary>
    protected async Task PlayScenario(FirstScenarioData scenario, bool loadVoice = true)
    {
        if (scenario.IsEmpty)
            return;
        await Task.WhenAll(HeaderController.Hide(), FooterController.Hide());
        Observable<bool> end = await AdventureController.PlayAdv(scenario.AdvFileName!, scenario.AdvLabelName!, loadVoice);
        await end.FirstAsync(Alive);
        var report = new StorySaveDataRequest(scenario.AdvId, AdventureController.IsSkip, AdventureController.IsFast, loadVoice);
        // Whatever becomes of the report, the player goes on.
        await TryFetch<StorySaveDataRequest, StorySaveDataRepository>(ApiName.StoryDataSave, report);
    }
}
