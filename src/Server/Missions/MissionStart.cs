namespace VEM.Server;

/// <summary>What an account begins with is no news. The seasoned player has done some missions, and has just come back.</summary>
sealed class MissionStart : IStartPart
{
    sealed record Share(Dictionary<int, int> Progress, int[] Received);

    static readonly Share seasoned = Tables.Read<Share>("World/Starts/Seasoned/Missions");

    /// <summary>Missions read the shares of all others.</summary>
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
