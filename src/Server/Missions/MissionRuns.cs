namespace VEM.Server;

/// <summary>Finds the missions that are running for a player, and gives their rewards.</summary>
static class MissionRuns
{
    /// <summary>The mission id in a request for all rewards.</summary>
    const int Everything = 0;
    const int ComebackDays = 7;

    /// <summary>
    /// The last sentence of each notice that refuses a mission's reward: the mission may have ended at midnight, while the player still saw
    /// it on the screen.
    /// </summary>
    public const string EndedRewardsHint = "\n終了したミッションの報酬は、プレゼントボックスに届きます。";

    public static IEnumerable<MissionList> MissionLists(this Call call) =>
        call.World.Features.All<IMissionKeeper>().SelectMany(keeper => keeper.Lists);

    /// <summary>The running lists among the wanted ones, in the order of their kinds.</summary>
    public static RunningMissions[] Missions(this Call call, Func<MissionList, bool> isWanted) =>
        [.. call.MissionLists().Where(isWanted).OrderBy(list => list.Kind).Select(list => Find(call, list)).OfType<RunningMissions>()];

    static RunningMissions? Find(Call call, MissionList list)
    {
        // The rewards of event missions can be received until the event's next run.
        if (!call.IsRunning(list.Period) && list.Kind != MissionListKind.Event)
            return null;
        var book = call.Player.Get<MissionBook>();
        if (list.Kind == MissionListKind.ComebackCampaign)
        {
            return book.Return is { } back && LastDayAfter(back) is var last && call.Today <= last
                ? new RunningMissions(call, list, book.Sheets.Of(list.Id, run: null, call.Today), back, last)
                : null;
        }
        Run? run = RenewalOf(list) is { } renewal ? call.RunOf(renewal) : null;
        DateOnly? lastDay = run?.Last < call.Today ? run.Next().First.AddDays(-1) : run?.Last;
        return new RunningMissions(
            call,
            list,
            book.Sheets.Of(list.Id, run, call.Today),
            run?.First ?? call.Player.Get<ProfileBook>().FirstDay,
            lastDay
        );
    }

    /// <summary>The last day of the missions for a player who has returned.</summary>
    public static DateOnly LastDayAfter(DateOnly comeback) => comeback.AddDays(ComebackDays - 1);

    /// <summary>The calendar row whose runs reset its progress.</summary>
    public static string? RenewalOf(MissionList list) => list.Kind == MissionListKind.EventDaily ? Calendar.Day : list.Period;

    /// <param name="id">The id of a mission in the lists, or 0 for all achieved ones. It may come straight from a request.</param>
    /// <exception cref="Refusal">There is nothing to receive.</exception>
    public static (Receipt Receipt, Mission[] Missions) Receive(this Call call, RunningMissions[] lists, int id)
    {
        (RunningMissions List, Mission Mission)[] due =
        [
            .. from list in lists from mission in list.Receivable where id == Everything || mission.Id == id select (list, mission),
        ];
        if (due.Length == 0)
            throw Refusal.Notice($"受け取れるミッション報酬がありません。{EndedRewardsHint}");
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
