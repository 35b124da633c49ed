namespace VEM.Server;

/// <summary>A player's items, money included. Features may read it, but change it only through <see cref="Things"/>.</summary>
[Document("bag")]
public sealed class ItemBook
{
    /// <summary>How many expired lots are kept, in case they have only expired under a wrong clock.</summary>
    const int ExpiredLots = 50;

    /// <summary>The number of each item without an expiry date, by id.</summary>
    public Dictionary<int, int> Lasting { get; set; } = [];

    /// <summary>Items with an expiry date, the earliest first. Some may have expired; use <see cref="Passing"/>.</summary>
    public List<Reward> Lots { get; set; } = [];

    /// <summary>Items with an expiry date that can still be used, the earliest first.</summary>
    public IEnumerable<Reward> Passing(DateTimeOffset now) => Lots.Where(lot => !HasExpired(lot, now));

    /// <summary>The items of which the player has at least one.</summary>
    public IEnumerable<int> Ids(DateTimeOffset now) => Lasting.Keys.Union(Passing(now).Select(lot => lot.Id)).Order();

    public int Count(int id, DateTimeOffset now)
    {
        int count = Lasting.GetValueOrDefault(id);
        foreach (Reward lot in Lots)
        {
            if (lot.Id == id && !HasExpired(lot, now))
                count += lot.Count;
        }
        return count;
    }

    internal void Add(Reward items, DateTimeOffset now)
    {
        if (items.Until is null)
            Lasting[items.Id] = Lasting.GetValueOrDefault(items.Id) + items.Count;
        else
        {
            ILookup<bool, Reward> lots = Reward.Sum([.. Lots, items]).OrderBy(lot => lot.Until).ToLookup(lot => HasExpired(lot, now));
            Lots = [.. lots[true].TakeLast(ExpiredLots), .. lots[false]];
        }
    }

    /// <summary>Takes the items that expire first.</summary>
    /// <returns>What was taken, with its expiry dates.</returns>
    internal List<Reward> Take(int id, int count, DateTimeOffset now)
    {
        List<Reward> taken = [];
        for (int i = 0; i < Lots.Count && count > 0; i++)
        {
            if (Lots[i].Id != id || HasExpired(Lots[i], now))
                continue;
            int share = Math.Min(count, Lots[i].Count);
            taken.Add(Lots[i] with { Count = share });
            Lots[i] = Lots[i] with { Count = Lots[i].Count - share };
            count -= share;
        }
        Lots.RemoveAll(lot => lot.Count == 0);
        if (count == 0)
            return taken;
        if ((Lasting[id] -= count) == 0)
            Lasting.Remove(id);
        return [.. taken, Reward.Item(id, count)];
    }

    static bool HasExpired(Reward lot, DateTimeOffset now) => lot.Until!.Value.HasPassed(now);
}
