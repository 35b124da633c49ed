namespace VEM.Server;

/// <summary>A world raid as one player finds it: in the step that they have been told of.</summary>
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

    /// <summary>The wire's <c>lap_status</c>.</summary>
    public int LapStatus =>
        !visit.IsRunning ? 0
        : Step == RaidStep.LastBoss ? 2
        : Step == RaidStep.LastBossFallen ? 3
        : 1;

    public EventStage? Released => EventTable.FindStage(Progress.Released);

    /// <summary>The map has something to tell.</summary>
    public bool HasNews => visit.IsRunning && (front.Step > Step || UntoldFalls().Length > 0);

    /// <summary>The last boss does not fall before its fall is the step.</summary>
    public long HpOf(RaidBoss boss) => Math.Max(front.HpOf(boss, Step), boss.IsLast && Step == RaidStep.LastBoss ? 1 : 0);

    public bool HasFought(RaidBoss boss) => Progress.Damage.ContainsKey(boss.Id);

    public bool HasSeenFall(RaidBoss boss) => Progress.Falls.Contains(RaidFront.LifeOf(boss, Step));

    /// <summary>Why it cannot be fought; null for a boss that can.</summary>
    public string? LockOf(RaidBoss boss) =>
        !visit.IsRunning ? "開催は終了しました"
        : boss.IsLast && Step == RaidStep.FirstBosses ? "3体のボス討伐で出現"
        : !front.HasCome(boss.OpensOn) ? $"{boss.OpensOn}日目に出現"
        : null;

    /// <summary>The easiest first. The last boss has one more in each lap.</summary>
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
        Call.Did(DeedKind.RaidBossFought, boss.Id);
    }

    /// <summary>Goes one step after the raid, once all falls of the step before are told.</summary>
    /// <returns>Whether it is the one that releases the last boss.</returns>
    public bool CatchUp()
    {
        if (!visit.IsRunning || front.Step <= Step || UntoldFalls().Length > 0)
            return false;
        Progress.Told = Enum.GetValues<RaidStep>().First(step => step > Step);
        return Step == RaidStep.LastBoss;
    }

    /// <summary>Rewards the falls that the player has not been told of; from now on they have.</summary>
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

    /// <summary>A new run begins the progress afresh, and the damage of all accounts, so the one before is settled first, for all.</summary>
    static RaidProgress Enter(EventVisit visit)
    {
        foreach (Player each in visit.Call.World.Accounts.All)
            EndedWorldRaids.WindUp(new EventVisit(visit.Call.For(each), visit.Event));
        RaidProgress progress = visit.Call.Player.Get<RaidBook>().Runs.Of(visit.Event.Id, visit.Run);
        progress.HasEntered |= visit.IsRunning;
        return progress;
    }

    RaidBoss[] UntoldFalls() => visit.IsRunning ? [.. Table.Bosses.Where(boss => HpOf(boss) == 0 && !HasSeenFall(boss))] : [];
}
