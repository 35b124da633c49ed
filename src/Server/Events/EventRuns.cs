namespace VEM.Server;

static class EventRuns
{
    /// <summary>Of what a document keeps by quests, the share of one run.</summary>
    public static T Of<T>(this Dictionary<int, PerRun<T>> runs, int quest, Run run)
        where T : new()
    {
        runs.TryAdd(quest, new());
        return runs[quest].In(run);
    }
}
