namespace VEM.Server;

/// <summary>The HP that all players share in one run. The residents reduce them over time, and the accounts by their battles.</summary>
sealed class RaidFront(Call call, int quest, Run run)
{
    /// <summary>How many days the residents would need for a revived boss. The run ends earlier.</summary>
    const double DaysForARevived = 4;

    static WorldRaidTable Table => WorldRaidTable.Values;

    Dictionary<string, long> Damage => call.World.State.Get<RaidFrontBook>().Runs.Of(quest, run, call.Today);

    /// <summary>The number of days since the run began.</summary>
    double Days => run.PartGoneBy(call.Now) * (run.Last.DayNumber - run.First.DayNumber + 1);

    public RaidStep Step =>
        Table.FirstBosses.Any(boss => HpOf(boss, RaidStep.FirstBosses) > 0) ? RaidStep.FirstBosses
        : HpOf(Table.LastBoss, RaidStep.LastBoss) > 0 ? RaidStep.LastBoss
        : HasCome(Table.SecondLapDay) ? RaidStep.SecondLap
        : RaidStep.LastBossFallen;

    /// <param name="day">The day of the run, from 1.</param>
    public bool HasCome(int day) => Days >= day - 1;

    /// <summary>An id for a boss that changes when it is revived.</summary>
    public static string LifeOf(RaidBoss boss, RaidStep step) =>
        $"{boss.Id} {(step == RaidStep.LastBossFallen ? RaidStep.LastBoss : step)}";

    public long HpOf(RaidBoss boss, RaidStep step) =>
        Math.Max(0, boss.Hp - (long)(boss.Hp * ResidentsShare(boss, step)) - Damage.GetValueOrDefault(LifeOf(boss, step)));

    public IEnumerable<RaidBoss> FallenIn(RaidStep step) => Table.Bosses.Where(boss => HpOf(boss, step) == 0);

    public void Hurt(RaidBoss boss, RaidStep step, long damage) =>
        Damage[LifeOf(boss, step)] = Math.Min(boss.Hp, Damage.GetValueOrDefault(LifeOf(boss, step)) + damage);

    double ResidentsShare(RaidBoss boss, RaidStep step)
    {
        double released = Table.FirstBosses.Max(NoonOfFall);
        (double from, double to) = step switch
        {
            RaidStep.FirstBosses when boss.IsLast => (double.MaxValue, 0),
            RaidStep.FirstBosses => (boss.OpensOn - 1, NoonOfFall(boss)),
            RaidStep.SecondLap => (Table.SecondLapDay - 1, Table.SecondLapDay - 1 + DaysForARevived),
            _ => (released, boss.IsLast ? NoonOfFall(boss) : released + DaysForARevived),
        };
        return Days <= from ? 0 : Math.Min(1, (Days - from) / (to - from));

        static double NoonOfFall(RaidBoss boss) => boss.FallsOn - 0.5;
    }
}
