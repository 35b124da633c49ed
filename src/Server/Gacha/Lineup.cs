namespace VEM.Server;

/// <summary>The gachas that a player can draw.</summary>
static class Lineup
{
    const int TutorialStep = 10;

    public static bool IsAtTutorialGacha(this Call call) => call.Player.Get<TutorialBook>().TutorialStep == TutorialStep;

    /// <summary>All gachas but the tutorial's, with the ticket gachas last. Gachas whose run is over are settled first.</summary>
    public static OpenGacha[] OpenGachas(this Call call) =>
        [
            .. GachaTable
                .All.Where(gacha => gacha.Kind != GachaKind.Tutorial)
                .OrderBy(gacha => gacha.Kind == GachaKind.Ticket)
                .Select(gacha => Open(call, gacha))
                .Where(open => IsOffered(call, open.Gacha)),
        ];

    /// <summary>The tutorial's gacha is the same at every redraw, so its progress is not stored.</summary>
    public static OpenGacha TutorialGacha(this Call call) => new(call, GachaTable.Tutorial, new GachaProgress { IsSeen = true });

    public static OpenGacha OpenGacha(this Call call, int id) =>
        Array.Find(call.OpenGachas(), open => open.Gacha.Id == id) ?? throw Refusal.Notice("このガチャは開催されていません。");

    public static bool HasFreeDraw(this Call call) => call.OpenGachas().Any(open => open.HasFreeDraw);

    /// <summary>The name of the footer's tooltip picture, for the most important reason to draw now; "" for none.</summary>
    public static string Hint(this Call call)
    {
        OpenGacha[] lineup = call.Player.Get<TutorialBook>().IsInTutorial() ? [] : call.OpenGachas();
        return Says(open => open.HasFreeDraw, "gacha_free")
            ?? Says(open => open.Gacha.Period is not null && !open.Progress.IsSeen, "gacha_new")
            ?? Says(open => open.Gacha.Period is { } period && call.RunOf(period).Last == call.Today, "gacha_last")
            ?? Says(open => open.Gacha.IsForHolders, "gacha_ticket")
            ?? "";

        string? Says(Func<OpenGacha, bool> isTrue, string picture) => lineup.Any(isTrue) ? picture : null;
    }

    static bool IsOffered(Call call, Gacha gacha) =>
        call.IsRunning(gacha.Period) && (!gacha.IsForHolders || gacha.Trades.Any(trade => call.CanPay(trade.Price)));

    static OpenGacha Open(Call call, Gacha gacha)
    {
        var book = call.Player.Get<GachaBook>();
        int run = gacha.Period is null ? 0 : call.RunOf(gacha.Period).Number;
        GachaProgress? progress = book.Progress.GetValueOrDefault(gacha.Id);
        // When the clock is set back, the progress of the later run is kept, so that nothing can be drawn twice.
        if (progress is null || progress.Run < run)
        {
            if (progress is not null)
                WindUp(call, gacha);
            book.Progress[gacha.Id] = progress = new GachaProgress { Run = run };
        }
        return new OpenGacha(call, gacha, progress);
    }

    static void WindUp(Call call, Gacha gacha)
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
