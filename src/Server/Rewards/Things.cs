namespace VEM.Server;

/// <summary>Gives things to players, takes them as payment, and describes them. Features do so only through these methods.</summary>
public static class Things
{
    const string Overflow = "所持上限を超えた分です。";
    const int PiecesAtOnce = 50;

    /// <summary>How many of the thing the player has. Free and paid stones are counted separately.</summary>
    public static int Held(this Call call, Reward thing) => Holding.Of(thing.Kind).Held(call, thing.Id);

    /// <summary>How many of an item the player has.</summary>
    public static int Held(this Call call, int item) => call.Held(Reward.Item(item));

    /// <summary>Describes a thing for an answer. The protocol's records are filled from it.</summary>
    public static Description Describe(this Call call, Reward reward) => Known(reward) with { Held = call.Held(reward) };

    /// <summary>Describes what a prize would bring if it was received now, such as pieces for a character who is already there.</summary>
    public static Description DescribePrize(this Call call, Reward prize, bool isReceived = false) =>
        call.Describe(isReceived ? prize : Split(call, prize).Instead ?? prize);

    static Description Known(Reward reward) =>
        Holding.Of(reward.Kind).Describe(reward) ?? throw new InvalidOperationException($"There is no {reward}.");

    /// <summary>
    /// Gives rewards to the player. A second copy of a character becomes her pieces, and what doesn't fit goes to the present box,
    /// so nothing is lost or refused.
    /// </summary>
    public static Receipt Grant(this Call call, params IEnumerable<Reward> rewards) =>
        new([.. rewards.Select(reward => Grant(call, reward))]);

    static Granted Grant(Call call, Reward reward)
    {
        bool isFirst = call.Describe(reward).Held == 0;
        var (own, instead) = Split(call, reward);
        Reward[] parts = [.. new[] { own, instead }.OfType<Reward>().Where(part => part.Count > 0)];
        List<Reward> received = [];
        List<Reward> boxed = [];
        foreach (Reward part in parts)
        {
            int fitting = Math.Min(part.Count, RoomFor(call, part));
            if (fitting > 0)
                received.Add(part with { Count = fitting });
            if (fitting < part.Count)
                boxed.Add(part with { Count = part.Count - fitting });
        }
        foreach (Reward thing in received)
            Holding.Of(thing.Kind).Add(call, thing);
        foreach (Reward thing in boxed)
            call.SendPresent(thing, Overflow);
        return new Granted(reward, received, boxed, isFirst, instead);
    }

    /// <summary>Splits a reward into the part that stays as it is, and what further copies become.</summary>
    static (Reward Own, Reward? Instead) Split(Call call, Reward reward)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(reward.Count);
        int own = Math.Min(reward.Count, RoomFor(call, reward));
        return own < reward.Count && Holding.Of(reward.Kind).Instead(reward.Id) is { } instead
            ? (reward with { Count = own }, instead.Times(reward.Count - own))
            : (reward, null);
    }

    static int RoomFor(Call call, Reward reward) => Math.Max(0, Holding.Of(reward.Kind).Room(call, reward.Id));

    /// <summary>As much of a reward as there is room for at once, but at least one.</summary>
    internal static Reward Portion(this Call call, Reward reward)
    {
        int room = Math.Max(1, RoomFor(call, reward));
        return reward.Kind switch
        {
            RewardKind.Item => reward with { Count = Math.Min(reward.Count, room) },
            RewardKind.Equipment => reward with { Count = Math.Min(reward.Count, Math.Min(room, PiecesAtOnce)) },
            _ => reward,
        };
    }

    /// <summary>Whether there is room for a whole reward, so that nothing of it would go to the present box.</summary>
    public static bool Fits(this Call call, Reward reward)
    {
        var (own, instead) = Split(call, reward);
        return own.Count <= RoomFor(call, own) && (instead is null || call.Fits(instead));
    }

    /// <summary>Takes items or stamina: all of the prices, or none.</summary>
    /// <returns>What was really taken, such as paid stones or items that expire. For a refund, grant this and not the prices.</returns>
    /// <exception cref="Refusal">The player has too little; the message says of what.</exception>
    public static Reward[] Pay(this Call call, params IEnumerable<Reward> prices)
    {
        Reward[] shares = Shares(call, prices);
        if (Lack(call, shares) is { } lack)
            throw Refusal.Notice($"{Known(lack).Name}が足りません。");
        return [.. shares.Where(share => share.Count > 0).SelectMany(share => Holding.Of(share.Kind).Take(call, share))];
    }

    /// <summary>Whether the player can pay all of the prices together.</summary>
    public static bool CanPay(this Call call, params IEnumerable<Reward> prices) => Lack(call, Shares(call, prices)) is null;

    static Reward? Lack(Call call, Reward[] shares) => Array.Find(shares, share => call.Held(share) < share.Count);

    /// <summary>What will really be taken: equal prices are added up, and paid stones are taken where the free ones run out.</summary>
    static Reward[] Shares(Call call, IEnumerable<Reward> prices)
    {
        Reward[] asked = [.. prices];
        if (asked.Any(price => price.Count < 0) || asked.Sum(price => (long)price.Count) > int.MaxValue)
            throw Refusal.Notice("個数が正しくありません。");
        Reward[] sums = Reward.Sum(asked.Select(price => price with { Until = null }));
        int missing = Math.Max(0, CountOf(ItemTable.Stone) - call.Held(ItemTable.Stone));
        bool paidOnesHelp = missing > 0 && missing <= call.Held(ItemTable.PaidStone) - CountOf(ItemTable.PaidStone);
        return paidOnesHelp ? Reward.Sum([.. sums, Reward.Stones(-missing), Reward.PaidStones(missing)]) : sums;

        int CountOf(int item) => sums.Where(sum => sum.Kind == RewardKind.Item && sum.Id == item).Sum(sum => sum.Count);
    }
}
