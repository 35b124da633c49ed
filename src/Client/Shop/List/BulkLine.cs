namespace VEM.Shop;

/// <summary>Why a product can't take part in a bulk exchange.</summary>
public enum BulkObstacle
{
    None,
    SoldOut,

    /// <summary>The product has no limit, costs stones or gives them.</summary>
    Excluded,

    /// <summary>The product is pieces of a character who needs no more of them.</summary>
    NotNeeded,
    TooDear,
}

/// <summary>The plan for one product in a bulk exchange.</summary>
/// <param name="ExchangePlan">How often the product is exchanged if it is selected.</param>
public sealed record BulkLine(int ExchangePlan, BulkObstacle Obstacle)
{
    public bool IsPicked { get; init; }
}
