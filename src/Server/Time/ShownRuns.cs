namespace VEM.Server;

/// <summary>
/// Compares what a player buys with what she was shown. At midnight, "this month's" season pass becomes the next month's, and whoever
/// agrees a moment later must not pay for something that she has not seen.
/// </summary>
public static class ShownRuns
{
    /// <summary>
    /// Remembers in which run the player was last shown an offer. Call it for each answer that offers something for sale, except the answer
    /// to a purchase, where she wouldn't notice that the offer has changed.
    /// </summary>
    /// <param name="offer">A name that stands for the offer in all of its runs.</param>
    /// <param name="run">The run with which the offer begins anew; null for a permanent one.</param>
    public static void MarkShown(this Call call, string offer, Run? run)
    {
        if (run is not null)
            call.World.LastShown[(call.Player.Id, offer)] = run.Number;
    }

    /// <summary>
    /// Refuses a purchase if the offer has begun anew since the player was last shown it. The refusal tells her, so the next try is accepted.
    /// </summary>
    /// <inheritdoc cref="MarkShown"/>
    public static void RequireShown(this Call call, string offer, Run? run)
    {
        if (run is null || !call.World.LastShown.TryGetValue((call.Player.Id, offer), out int shown) || shown == run.Number)
            return;
        call.MarkShown(offer, run);
        throw Refusal.Notice("日付が変わりました。\n内容をご確認のうえ、もう一度お試しください。");
    }
}
