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
        GameEvent of = visit.Event;
        int bonus = team.Characters.Sum(of.Bonus.OfCharacter) + team.Sisters.Sum(sister => of.Bonus.OfSister(sister.Id));
        Reward found = of.Raise(Reward.Item(of.Items[0], stage.Stamina), bonus).Times(runs);
        visit.Progress.Count += found.Count;
        return found;
    }
}
