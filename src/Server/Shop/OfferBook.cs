namespace VEM.Server;

/// <summary>When a player's offers began last, and which of them the player has been shown since.</summary>
[Document("offers")]
public sealed class OfferBook
{
    public DailyCount Beginnings { get; set; } = new();

    public DateTimeOffset? Began { get; set; }

    public HashSet<int> Confirmed { get; set; } = [];
}
