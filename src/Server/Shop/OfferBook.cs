namespace VEM.Server;

/// <summary>When a player's recommended products were last started, and which of them the player has seen since.</summary>
[Document("offers")]
public sealed class OfferBook
{
    public DailyCount Beginnings { get; set; } = new();

    public DateTimeOffset? Began { get; set; }

    public HashSet<int> Confirmed { get; set; } = [];
}
