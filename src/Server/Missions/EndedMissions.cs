namespace VEM.Server;

/// <summary>Sends the rewards of missions that were achieved but not received.</summary>
sealed class EndedMissions : IRunEnd
{
    /// <summary>Runs first, because what the other parts give can count for the missions of the new day.</summary>
    public int Order => -1;

    public void Settle(Call call)
    {
        foreach (RunningMissions ended in call.MissionLists().SelectMany(list => FindEnded(call, list)))
            Settle(call, ended);
    }

    static void Settle(Call call, RunningMissions ended)
    {
        Mission[] due = [.. ended.Receivable];
        ended.Sheet.Received.UnionWith(due.Select(mission => mission.Id));
        IEnumerable<Reward> rewards = due.SelectMany(mission => mission.Rewards).Where(reward => !ended.IsCoin(reward));
        if (ended.CanComplete)
        {
            ended.Sheet.IsCompleted = true;
            rewards = rewards.Append(ended.List.Campaign!.Reward);
        }
        Call atEnd = call.AtEndOf(ended.Last!.Value);
        string source = RunEnds.Unclaimed(EventTable.Find(ended.List.Quest)?.Name ?? ended.List.Name);
        foreach (Reward reward in Reward.Sum(rewards))
        {
            // A season's points expire with the season. As presents they would be forgotten until then.
            DateTimeOffset? end =
                reward.Kind == RewardKind.Item && ItemTable.Get(reward.Id).Period is { } period
                    ? atEnd.EndOf(atEnd.RunOf(period).Last)
                    : null;
            if (end is null)
                call.SendPresent(reward, source);
            else if (!end.Value.HasPassed(call.Now))
                call.Grant(reward);
            else
                atEnd.WithoutDeeds().Grant(reward);
        }
    }

    /// <returns>Without runs that are still on, or whose rewards can still be received.</returns>
    static IEnumerable<RunningMissions> FindEnded(Call call, MissionList list)
    {
        var book = call.Player.Get<MissionBook>();
        if (list.Kind == MissionListKind.ComebackCampaign)
            return
                book.Sheets.TryGetValue(list.Id, out PerRun<MissionBook.Sheet>? kept)
                && book.Return is { } back
                && MissionRuns.LastDayAfter(back) is var last
                && last < call.Today
                ? [new RunningMissions(call, list, kept.Value, back, last)]
                : [];
        if (MissionRuns.RenewalOf(list) is not { } renewal)
            return [];
        Run current = call.RunOf(renewal);
        return from saved in book.Sheets.Latest(list.Id)
            let run = current.Row.Numbered(saved.Number)
            where run.Number < current.Number || (!CanReceiveLater(list) && run.Last < call.Today)
            select new RunningMissions(call.AtEndOf(run.Last), list, saved.Value, run.First, run.Last);
    }

    /// <summary>
    /// Returns whether the rewards can still be received after the end. Events can be visited then, but not the camps of the past days.
    /// </summary>
    static bool CanReceiveLater(MissionList list) =>
        list.Kind == MissionListKind.Event && EventTable.Find(list.Quest)?.Kind != EventKind.Camp;
}
