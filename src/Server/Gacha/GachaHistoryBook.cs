namespace VEM.Server;

/// <summary>A player's latest draws, the newest first.</summary>
[Document("gacha.history")]
public sealed class GachaHistoryBook
{
    const int Kept = 100;

    public sealed record Entry(DateTime Time, string Gacha, string Button, int[] Characters);

    public List<Entry> Entries { get; set; } = [];

    internal void Add(Entry entry) => Entries = [entry, .. Entries.Take(Kept - 1)];
}
