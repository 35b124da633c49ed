namespace VEM.Server;

static class RaidRuns
{
    /// <summary>Of what a document keeps by quests, the share of an event's present run.</summary>
    public static T Of<T>(this Dictionary<int, PerRun<T>> runs, EventVisit visit)
        where T : new()
    {
        runs.TryAdd(visit.Event.Id, new());
        return runs[visit.Event.Id].In(visit.Run);
    }
}
