namespace VEM.Server;

/// <summary>While a collection runs, a main stage brings one of its item for each point of stamina, and more with bonus characters.</summary>
sealed class CollectionFinds : IMainStageFinds
{
    public IEnumerable<Reward> Find(Call call, Stage stage, Team team, int runs) =>
        call.LockOf(QuestKind.Event) is null
            ? [.. call.RunningEvents(EventKind.MiniCollection).Select(visit => Collect(visit, stage, team, runs))]
            : [];

    static Reward Collect(EventVisit visit, Stage stage, Team team, int runs)
    {
        Reward found = visit.Event.FoundBy(team, stage.Stamina).Times(runs);
        visit.Progress.Count += found.Count;
        return found;
    }
}
