namespace VEM.Server;

/// <summary>A world raid with the player's progress, in the last step that was announced to them.</summary>
sealed class RaidVisit(EventVisit visit)
{
    public RaidVisit(Call call, int quest)
        : this(call.VisitEvent(quest, EventKind.WorldRaid)) { }

    static WorldRaidTable Table => WorldRaidTable.Values;

    readonly RaidFront front = new(visit.Call, visit.Event.Id, visit.Run);

    public EventVisit Visit => visit;
    public Call Call => visit.Call;
    public RaidProgress Progress { get; } = Enter(visit);
    public RaidStep Step => visit.IsRunning ? Progress.Told : front.Step;
    public int Lap => Step == RaidStep.SecondLap ? 2 : 1;

    /// <summary>The protocol's <c>lap_status</c>.</summary>
    public int LapStatus =>
        !visit.IsRunning ? 0
        : Step == RaidStep.LastBoss ? 2
        : Step == RaidStep.LastBossFallen ? 3
        : 1;

    public EventStage? Released => EventTable.FindStage(Progress.Released);

    /// <summary>Whether the map has something to announce.</summary>
    public bool HasNews => visit.IsRunning && (front.Step > Step || UntoldFalls().Length > 0);

    /// <summary>The last boss isn't shown as beaten before that step has been announced.</summary>
    public long HpOf(RaidBoss boss) => Math.Max(front.HpOf(boss, Step), boss.IsLast && Step == RaidStep.LastBoss ? 1 : 0);

    public bool HasFought(RaidBoss boss) => Progress.Damage.ContainsKey(boss.Id);

    public bool HasSeenFall(RaidBoss boss) => Progress.Falls.Contains(RaidFront.LifeOf(boss, Step));

    /// <summary>Why it can't be fought; null if it can.</summary>
    public string? LockOf(RaidBoss boss) =>
        !visit.IsRunning ? "開催は終了しました"
        : boss.IsLast && Step == RaidStep.FirstBosses ? "3体のボス討伐で出現"
        : !front.HasCome(boss.OpensOn) ? $"{boss.OpensOn}日目に出現"
        : null;

    /// <summary>In ascending order of difficulty. The last boss has one more in each lap.</summary>
    public EventStage[] StagesOf(RaidBoss boss) => [.. visit.Event.Tabs[boss.Id - 1].Stages.Take(boss.IsLast ? Lap : int.MaxValue)];

    /// <exception cref="Refusal">It is not on the map now.</exception>
    public void DemandOpen(EventStage stage)
    {
        visit.DemandRunning();
        RaidBoss boss = RaidBoss.Of(stage);
        if (LockOf(boss) is not null || !StagesOf(boss).Contains(stage))
            throw Refusal.Notice("このステージはまだ解放されていません。");
    }

    /// <exception cref="Refusal">Another stage is released.</exception>
    public void DemandNoneReleased()
    {
        if (Released is not null)
            throw Refusal.Notice("解放中のボスがいます。");
    }

    public void Hurt(RaidBoss boss, long damage)
    {
        front.Hurt(boss, Step, damage);
        Progress.Damage[boss.Id] = Progress.Damage.GetValueOrDefault(boss.Id) + damage;
        Call.Did(DeedKind.RaidBossFought, visit.Event.Id);
    }

    /// <summary>Advances by one step, if the raid has done so and all defeats of the previous step have been announced.</summary>
    /// <returns>Whether this step releases the last boss.</returns>
    public bool CatchUp()
    {
        if (!visit.IsRunning || front.Step <= Step || UntoldFalls().Length > 0)
            return false;
        Progress.Told = Enum.GetValues<RaidStep>().First(step => step > Step);
        return Step == RaidStep.LastBoss;
    }

    /// <summary>Rewards the defeats that have not been announced yet, and marks them as announced.</summary>
    public RaidBoss[] TakeFalls()
    {
        RaidBoss[] fallen = UntoldFalls();
        foreach (RaidBoss boss in fallen)
        {
            Progress.TakeFall(Call, boss, Step);
            Call.Grant(boss.Rewards);
        }
        return fallen;
    }

    static RaidProgress Enter(EventVisit visit)
    {
        RaidProgress progress = visit.Call.Player.Get<WorldRaidBook>().Runs.Of(visit.Event.Id, visit.Run, visit.Call.Today);
        progress.HasEntered |= visit.IsRunning;
        return progress;
    }

    RaidBoss[] UntoldFalls() => visit.IsRunning ? [.. Table.Bosses.Where(boss => HpOf(boss) == 0 && !HasSeenFall(boss))] : [];
}
