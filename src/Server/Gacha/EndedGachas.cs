namespace VEM.Server;

/// <summary>Converts the points and tickets that are left over from a gacha's last run, and draws the prizes of its lottery.</summary>
sealed class EndedGachas : IRunEnd
{
    public void Settle(Call call)
    {
        Dictionary<int, PerRun<GachaProgress>> all = call.Player.Get<GachaBook>().Runs;
        foreach (Gacha gacha in GachaTable.All)
        {
            if (gacha.Period is { } period && all.GetValueOrDefault(gacha.Id)?.Number < call.RunOf(period).Number)
                Settle(call, gacha);
        }
    }

    static void Settle(Call call, Gacha gacha)
    {
        Change(call, gacha.Points, isTicket: false);
        Change(call, gacha.Ticket, isTicket: true);
        if (gacha.Lottery is not { } lottery)
            return;
        int lots = TakeAll(call, lottery.Item).Count;
        foreach (var (prize, wins) in Enumerable.Range(0, lots).CountBy(_ => call.Chance.Pick(lottery.Prizes, each => each.Weight)))
            call.SendPresent(prize.Reward.Times(wins), $"「{gacha.Name}」の福引、{prize.Name}の賞品です。");
    }

    static void Change(Call call, GachaToken? token, bool isTicket)
    {
        if (token?.Becomes is null || TakeAll(call, token.Item) is not { Count: > 0 } left)
            return;
        var change = new TokenChange(left, token.Becomes.Times(left.Count), isTicket);
        call.Grant(change.To);
        call.Player.Get<GachaBook>().Changes.Add(change);
    }

    static Reward TakeAll(Call call, int item)
    {
        var all = Reward.Item(item, call.Held(item));
        call.Pay(all);
        return all;
    }
}
