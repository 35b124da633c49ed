namespace VEM.ContentBuilding.Items;

/// <summary>How the picture of a thing is drawn. The same row also holds the thing's name and its use.</summary>
sealed record Recipe
{
    /// <summary>The name of the picture, which the server sends to the client.</summary>
    public required string Illust { get; init; }

    public required int Rarity { get; init; }

    /// <summary>The shape, one of <see cref="ShapeBook"/>.</summary>
    public required string Kind { get; init; }

    public int Style { get; init; }
    public string? Emblem { get; init; }

    /// <summary>The colours of the body and of its second part.</summary>
    public required string[] Colors { get; init; }

    public Metal Metal { get; init; } = Metal.Gold;

    public Look Look =>
        new(
            ItemTone.Of(Colors[0]),
            ItemTone.Of(Colors[^1]),
            Metal switch
            {
                Metal.Silver => ItemTone.Silver,
                Metal.Bronze => ItemTone.Bronze,
                _ => ItemTone.Gold,
            },
            Style,
            Rarity,
            Emblem
        );
}

enum Metal
{
    Gold,
    Silver,
    Bronze,
}

/// <summary>The table <c>Recipes/Items</c>.</summary>
sealed record RecipeTable(Recipe[] Items, Recipe[] Equipment, Recipe[] Trophies);
