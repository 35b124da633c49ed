namespace VEM.Server;

public static class SoloRaidVisits
{
    /// <param name="stageId">Can come directly from a request.</param>
    /// <exception cref="Refusal">No solo raid has the stage, or it is locked.</exception>
    public static (SoloRaidVisit Visit, EventStage Stage) VisitRaid(this Call call, long stageId)
    {
        var (visit, stage) = call.VisitStage(stageId, EventKind.SoloRaid);
        return (new SoloRaidVisit(visit), stage);
    }
}
