/*
 * Holds free stones, paid stones and currency, and takes payments from them. Each payment passes
 * Check before a balance changes, so a refused one leaves the wallet as it was.
 */
namespace VEM.Server;

/// <summary>A player's money.</summary>
public sealed class Wallet
{
    public int FreeStones { get; set; } = Start.Values.FreeStones;
    public int PaidStones { get; set; } = Start.Values.PaidStones;
    public int Currency { get; set; } = Start.Values.Currency;
    public int Stones => FreeStones + PaidStones;

    /// <summary>Takes free stones first.</summary>
    /// <exception cref="Refusal">There are too few.</exception>
    public void PayStones(int count)
    {
        Check(Stones, count, "ヴァルネ晶が足りません。");
        // With 30 free and 100 paid stones, a price of 50 takes all 30 free ones and 20 paid ones.
        int free = Math.Min(FreeStones, count);
        FreeStones -= free;
        PaidStones -= count - free;
    }

    /// <exception cref="Refusal">There are too few.</exception>
    public void PayPaidStones(int count)
    {
        Check(PaidStones, count, "有償ヴァルネ晶が足りません。");
        PaidStones -= count;
    }

    /// <exception cref="Refusal">There is too little.</exception>
    public void PayCurrency(int count)
    {
        Check(Currency, count, "ルクス金貨が足りません。");
        Currency -= count;
    }

    static void Check(int have, int count, string tooFew)
    {
        // A negative price would raise the balance, so it counts as a caller's error and not as a
        // refusal.
        ArgumentOutOfRangeException.ThrowIfNegative(count);
        if (have < count)
            throw new Refusal(tooFew, Refusal.NoticeOnly);
    }
}
