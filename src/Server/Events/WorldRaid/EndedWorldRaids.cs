namespace VEM.Server;

/// <summary>Sends the remaining rewards of an ended run to players who have entered it.</summary>
sealed class EndedWorldRaids : IRunEnd
{
    public void Settle(Call call)
    {
        foreach (EventVisit visit in EventTable.Of(EventKind.WorldRaid).Select(raid => new EventVisit(call, raid)))
        foreach (
            var (number, progress) in call.Player.Get<WorldRaidBook>().Runs.Latest(visit.Event.Id).Where(last => last.Value.HasEntered)
        )
        {
            Run run = visit.Run.Row.Numbered(number);
            if (call.Today > run.Last)
                SendFalls(visit, run, progress);
            if (visit.Run.Number > run.Number)
                SendEarnings(visit, run, progress);
        }
    }

    /// <summary>Sends the rewards for beaten bosses that the map has not announced to the player.</summary>
    static void SendFalls(EventVisit visit, Run run, RaidProgress progress)
    {
        var front = new RaidFront(visit.Call, visit.Event.Id, run);
        foreach (RaidStep step in Enum.GetValues<RaidStep>().Where(step => progress.Told <= step && step <= front.Step))
        foreach (RaidBoss boss in front.FallenIn(step))
        {
            if (progress.TakeFall(visit.Call, boss, step))
                Array.ForEach(boss.Rewards, reward => visit.Call.SendPresent(reward, $"「{boss.Enemy}」の討伐報酬"));
        }
    }

    /// <summary>
    /// Sends the earnings of lent characters to the present box. While the run is in the list, the player can still receive them there.
    /// </summary>
    static void SendEarnings(EventVisit visit, Run run, RaidProgress progress)
    {
        foreach (Reward earned in Reward.Sum(progress.Loans.Select(loan => visit.Call.EarningsOf(loan, run)).Where(each => each.Count > 0)))
            visit.Call.SendPresent(earned, $"「{visit.Event.Name}」の貸し出し報酬");
        progress.Loans.Clear();
        // The bosses of the next run must not count for this one.
        progress.HasEntered = false;
    }
}
