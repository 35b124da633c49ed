namespace VEM.Server;

/// <summary>
/// The first tab of a stampede contains the normal stages, the second one the bosses. The boss with the nearest level is summoned.
/// </summary>
public static class Stampedes
{
    internal const int NormalTab = 0;
    internal const int BossTab = 1;

    public static GuerrillaGauge Gauge(this EventVisit visit) =>
        visit.Call.Player.Get<StampedeBook>().Gauges.Of(visit.Event.Id, visit.Run, visit.Call.Today);

    internal static bool IsGuerrillaBoss(this EventStage stage) => stage.Event.Tabs[BossTab].Stages.Contains(stage);
}
