namespace VEM.Server;

/// <summary>Converts the points and tickets that are left over from a gacha's last run, and draws the prizes of its lottery.</summary>
sealed class EndedGachas : IRunEnd
{
    public void Settle(Call call)
    {
        Dictionary<int, PerRun<GachaProgress>> all = call.Player.Get<GachaBook>().Runs;
        foreach (Gacha gacha in GachaTable.All)
        {
            // If an earlier run has followed the current one, the clock was behind, and nothing has ended.
            if (
                gacha.Period is { } period
                && all.GetValueOrDefault(gacha.Id) is { } last
                && last.Latest().All(each => each.Number < call.RunOf(period).Number)
            )
                Settle(call, gacha, last.Value);
        }
    }

    static void Settle(Call call, Gacha gacha, GachaProgress progress)
    {
        Change(call, gacha.Points, isTicket: false, progress);
        Change(call, gacha.Ticket, isTicket: true, progress);
        if (gacha.Lottery is not { } lottery)
            return;
        int lots = TakeAll(call, lottery.Item).Count;
        foreach (var (prize, wins) in Enumerable.Range(0, lots).CountBy(_ => call.Chance.Pick(lottery.Prizes, each => each.Weight)))
            call.SendPresent(prize.Reward.Times(wins), $"「{gacha.Name}」の福引、{prize.Name}の賞品です。");
    }

    static void Change(Call call, GachaToken? token, bool isTicket, GachaProgress progress)
    {
        if (token?.Becomes is null || TakeAll(call, token.Item) is not { Count: > 0 } left)
            return;
        var change = new TokenChange(left, token.Becomes.Times(left.Count), isTicket);
        call.Grant(change.To);
        call.Player.Get<GachaBook>().Changes.Add(change);
        progress.Converted.Add(change);
    }

    /// <summary>Gives back what was converted in a run that still goes on, because the clock was ahead for a while.</summary>
    public static void TakeBack(Call call, GachaProgress running)
    {
        foreach (TokenChange change in running.Converted)
        {
            call.WithoutDeeds().Pay(change.To with { Count = Math.Min(change.To.Count, call.Held(change.To)) });
            call.WithoutDeeds().Grant(change.From);
            call.Player.Get<GachaBook>().Changes.Remove(change);
        }
        running.Converted.Clear();
    }

    static Reward TakeAll(Call call, int item)
    {
        var all = Reward.Item(item, call.Held(item));
        call.Pay(all);
        return all;
    }
}
