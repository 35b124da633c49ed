namespace VEM.Server;

/// <summary>
/// Records a new account's starting state, so that it isn't announced as progress. Also prepares the seasoned start's missions.
/// </summary>
sealed class MissionStart : IStartPart
{
    sealed record StartTable(Dictionary<int, int> Progress, int[] Received);

    static readonly StartTable seasoned = Tables.Read<StartTable>("World/Starts/Seasoned/Missions");

    /// <summary>It runs last, because missions read what all other parts have set up.</summary>
    public int Order => int.MaxValue;

    public void Prepare(Call call, Start start)
    {
        if (start == Start.Seasoned)
            call.Player.Get<MissionBook>().Return = call.Today.AddDays(-1);
        foreach (RunningMissions list in call.Missions(_ => true))
        {
            if (start == Start.Seasoned)
                Season(list);
            list.Settle();
        }
    }

    static void Season(RunningMissions list)
    {
        int[] ids = [.. list.List.Missions.Select(mission => mission.Id)];
        list.Sheet.Received.UnionWith(ids.Intersect(seasoned.Received));
        foreach (int id in ids.Intersect(seasoned.Progress.Keys))
            list.Sheet.Progress[id] = seasoned.Progress[id];
    }
}
