namespace VEM.Server;

/// <summary>The gachas that a player can draw.</summary>
static class Lineup
{
    const int TutorialStep = 10;

    public static bool IsAtTutorialGacha(this Call call) => call.Player.Get<TutorialBook>().TutorialStep == TutorialStep;

    /// <summary>All gachas but the tutorial's, with the ticket gachas last.</summary>
    public static OpenGacha[] OpenGachas(this Call call) =>
        [
            .. GachaTable
                .All.Where(gacha => gacha.Kind != GachaKind.Tutorial)
                .OrderBy(gacha => gacha.Kind == GachaKind.Ticket)
                .Select(gacha => Open(call, gacha))
                .Where(open => IsOffered(call, open.Gacha)),
        ];

    /// <summary>The tutorial's gacha is the same at every redraw, so its progress is not stored.</summary>
    public static OpenGacha TutorialGacha(this Call call) => new(call, GachaTable.Tutorial, run: null, new GachaProgress { IsSeen = true });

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
        Run? run = gacha.Period is null ? null : call.RunOf(gacha.Period);
        GachaProgress progress = call.Player.Get<GachaBook>().Runs.Of(gacha.Id, run, call.Today);
        EndedGachas.TakeBack(call, progress);
        return new OpenGacha(call, gacha, run, progress);
    }
}
