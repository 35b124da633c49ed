namespace VEM.Server;

/// <summary>A player's bag of items. What they are stands in <see cref="ItemTable"/>.</summary>
public sealed class Items
{
    public Dictionary<int, int> Counts { get; set; } = new(Start.Values.Items);

    public int Count(int id) => Counts.GetValueOrDefault(id);

    public void Give(int id, int count)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(count);
        Counts[id] = Count(id) + count;
    }

    /// <exception cref="Refusal">There are too few.</exception>
    public void Pay(int id, int count)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(count);
        if (Count(id) < count)
            throw new Refusal($"{ItemTable.Find(id)?.Name ?? "アイテム"}が足りません。", Refusal.NoticeOnly);
        Counts[id] = Count(id) - count;
    }
}
