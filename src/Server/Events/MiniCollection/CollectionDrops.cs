namespace VEM.Server;

/// <summary>
/// During a collection, a stage of the main quest gives one of its items for each point of stamina, and more with bonus characters.
/// </summary>
sealed class CollectionDrops : IMainStageDrops
{
    public IEnumerable<Reward> Promise(Call call, Stage stage) =>
        Running(call).Select(visit => Reward.Item(visit.Event.Items[0], stage.Stamina));

    public IEnumerable<Reward> Find(Call call, Stage stage, Team team, int runs) =>
        [.. Running(call).Select(visit => Collect(visit, stage, team, runs))];

    static IEnumerable<EventVisit> Running(Call call) =>
        call.LockOf(QuestKind.Event) is null ? call.RunningEvents(EventKind.MiniCollection) : [];

    static Reward Collect(EventVisit visit, Stage stage, Team team, int runs)
    {
        Reward found = visit.Call.WithSharedBonus(visit.Event).FoundBy(team, stage.Stamina).Times(runs);
        visit.Progress.Count += found.Count;
        // A player who hasn't visited the event yet gets the story at the first visit.
        if (visit.HasEntered())
            MiniCollectionEndpoints.ReleaseStory(visit);
        return found;
    }
}
