namespace VEM.Server;

/// <summary>A stampede's first tab holds its normal stages and its second its bosses, of whom the one comes who is nearest in level.</summary>
public static class Stampedes
{
    internal const int NormalTab = 0;
    internal const int BossTab = 1;

    public static GuerrillaGauge Gauge(this EventVisit visit) => visit.Call.Player.Get<StampedeBook>().Gauges.Of(visit.Event.Id, visit.Run);

    internal static bool IsGuerrillaBoss(this EventStage stage) => stage.Event.Tabs[BossTab].Stages.Contains(stage);
}
