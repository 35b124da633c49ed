namespace VEM.Server;

/// <summary>The gauge in one run of a stampede, and the boss that it has summoned.</summary>
public sealed class GuerrillaGauge
{
    public const int Full = 100;
    internal const int LeastGain = 10;
    const int MostGain = 30;

    public int Percentage { get; set; }

    /// <summary>The stage of the current boss; 0 for none.</summary>
    public int Boss { get; set; }

    /// <summary>Whether the boss has not been announced to the player yet.</summary>
    public bool IsNews { get; set; }

    /// <summary>Raises the gauge for one clear of a normal stage. While there is a boss, it stays full.</summary>
    /// <returns>Whether this has summoned a boss.</returns>
    internal bool Rise(Chance chance, EventStage cleared)
    {
        if (Boss != 0)
            return false;
        Percentage = Math.Min(Full, Percentage + chance.Between(LeastGain, MostGain));
        if (Percentage == Full)
            Boss = cleared.Event.Tabs[Stampedes.BossTab].Stages.MinBy(boss => Math.Abs(boss.Level - cleared.Level))!.Id;
        return Boss != 0;
    }

    internal void Empty() => (Percentage, Boss, IsNews) = (0, 0, false);
}
