namespace VEM.Server;

/// <summary>Counts everything that a player has ever done.</summary>
[Document("deeds")]
public sealed class DeedBook
{
    public Dictionary<DeedKind, long> Totals { get; set; } = [];

    public long Of(DeedKind kind) => Totals.GetValueOrDefault(kind);

    internal void Add(Deed deed) => Totals[deed.Kind] = Of(deed.Kind) + deed.Amount;
}
