namespace VEM.Server;

/// <summary>How often a player has refilled stamina with stones today: the price rises each time.</summary>
[Document("stamina.refills")]
public sealed class StaminaRefillBook
{
    public DailyCount Daily { get; set; } = new();
}
