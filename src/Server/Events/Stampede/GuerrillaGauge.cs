namespace VEM.Server;

/// <summary>The gauge of one run of a stampede, and the boss whom it has called.</summary>
public sealed class GuerrillaGauge
{
    public const int Full = 100;
    internal const int LeastGain = 10;
    const int MostGain = 30;

    public int Percentage { get; set; }

    /// <summary>The stage of the boss who is there; 0 for none.</summary>
    public int Boss { get; set; }

    /// <summary>The boss has come, and the player has not been told.</summary>
    public bool IsNews { get; set; }

    /// <summary>Rises by one clear of a normal stage; while a boss is there it stays full.</summary>
    /// <returns>Whether a boss has come by it.</returns>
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
