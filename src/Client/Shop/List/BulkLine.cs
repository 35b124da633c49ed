namespace VEM.Shop;

/// <summary>Why a product can't take part in a bulk exchange.</summary>
public enum BulkObstacle
{
    None,
    SoldOut,

    /// <summary>It has no limit, costs stones or gives them.</summary>
    Excluded,

    /// <summary>Its character needs no more pieces.</summary>
    NotNeeded,
    TooDear,
}

/// <summary>A product's part in a bulk exchange.</summary>
/// <param name="ExchangePlan">How often it is exchanged if it is picked.</param>
public sealed record BulkLine(int ExchangePlan, BulkObstacle Obstacle)
{
    public bool IsPicked { get; init; }
}
