namespace VEM.Server;

/// <summary>Finds the missions that are running for a player, and gives their rewards.</summary>
static class MissionRuns
{
    /// <summary>The mission id in a request for all rewards.</summary>
    const int Everything = 0;
    const int ComebackDays = 7;

    public static IEnumerable<MissionList> MissionLists(this Call call) =>
        call.World.Features.All<IMissionKeeper>().SelectMany(keeper => keeper.Lists);

    /// <summary>The running lists among the wanted ones, in the order of their kinds.</summary>
    public static RunningMissions[] Missions(this Call call, Func<MissionList, bool> isWanted) =>
        [.. call.MissionLists().Where(isWanted).OrderBy(list => list.Kind).Select(list => Find(call, list)).OfType<RunningMissions>()];

    static RunningMissions? Find(Call call, MissionList list)
    {
        call.WindUp(list);
        // The rewards of event missions can be received until the event's next run.
        if (!call.IsRunning(list.Period) && list.Kind != MissionListKind.Event)
            return null;
        var book = call.Player.Get<MissionBook>();
        if (list.Kind == MissionListKind.ComebackCampaign)
        {
            return book.Return is { } back && back.AddDays(ComebackDays - 1) is var last && call.Today <= last
                ? new RunningMissions(call, list, book.Sheets.Of(list.Id, run: null), back, last)
                : null;
        }
        Run? run = RenewalOf(list) is { } renewal ? call.RunOf(renewal) : null;
        DateOnly? lastDay = run?.Last < call.Today ? run.Next().First.AddDays(-1) : run?.Last;
        return new RunningMissions(
            call,
            list,
            book.Sheets.Of(list.Id, run),
            run?.First ?? call.Player.Get<ProfileBook>().FirstDay,
            lastDay
        );
    }

    /// <summary>The calendar row whose runs reset its progress.</summary>
    static string? RenewalOf(MissionList list) => list.Kind == MissionListKind.EventDaily ? Calendar.Day : list.Period;

    /// <summary>Sends the unclaimed rewards of a run that is over to the present box.</summary>
    public static void WindUp(this Call call, MissionList list)
    {
        if (FindEnded(call, list) is not { } ended)
            return;
        Mission[] due = [.. ended.Receivable];
        ended.Sheet.Received.UnionWith(due.Select(mission => mission.Id));
        IEnumerable<Reward> rewards = due.SelectMany(mission => mission.Rewards).Where(reward => !ended.IsCoin(reward));
        if (ended.CanComplete)
        {
            ended.Sheet.IsCompleted = true;
            rewards = rewards.Append(list.Campaign!.Reward);
        }
        Call atEnd = AtEndOf(call, ended.Last!.Value);
        foreach (Reward reward in Reward.Sum(rewards))
        {
            // A season's points expire with the season.
            DateTimeOffset? end =
                reward.Kind == RewardKind.Item && ItemTable.Get(reward.Id).Period is { } period
                    ? atEnd.EndOf(atEnd.RunOf(period).Last)
                    : null;
            if (end is null || end > call.Now)
                call.SendPresent(reward, $"「{list.Name}」の未受取報酬", end);
        }
    }

    static Call AtEndOf(Call call, DateOnly day) => call.At(call.EndOf(day).AddMinutes(-1));

    /// <returns>Null while its last run is still on, or its rewards can still be received.</returns>
    static RunningMissions? FindEnded(Call call, MissionList list)
    {
        var book = call.Player.Get<MissionBook>();
        if (!book.Sheets.TryGetValue(list.Id, out PerRun<MissionBook.Sheet>? kept))
            return null;
        if (list.Kind == MissionListKind.ComebackCampaign)
        {
            return book.Return is { } back && back.AddDays(ComebackDays - 1) is var last && last < call.Today
                ? new RunningMissions(call, list, kept.Value, back, last)
                : null;
        }
        if (RenewalOf(list) is not { } renewal || Calendar.Find(renewal)!.Numbered(kept.Number) is not { } run)
            return null;
        bool isOver = kept.Number < call.RunOf(renewal).Number || (list.Kind != MissionListKind.Event && run.Last < call.Today);
        return isOver ? new RunningMissions(AtEndOf(call, run.Last), list, kept.Value, run.First, run.Last) : null;
    }

    /// <param name="id">The id of a mission in the lists, or 0 for all achieved ones. It may come straight from a request.</param>
    /// <exception cref="Refusal">There is nothing to receive.</exception>
    public static (Receipt Receipt, Mission[] Missions) Receive(this Call call, RunningMissions[] lists, int id)
    {
        (RunningMissions List, Mission Mission)[] due =
        [
            .. from list in lists from mission in list.Receivable where id == Everything || mission.Id == id select (list, mission),
        ];
        if (due.Length == 0)
            throw Refusal.Notice("受け取れるミッション報酬がありません。");
        foreach (var (list, mission) in due)
            list.Sheet.Received.Add(mission.Id);
        foreach (RunningMissions list in lists)
            list.Settle();
        Receipt receipt = call.Grant(Reward.Sum(due.SelectMany(each => each.Mission.Rewards)));
        foreach (var (list, _) in due)
            call.Did(DeedKind.MissionReceived, list.List.Id);
        return (receipt, [.. due.Select(each => each.Mission)]);
    }
}
