namespace VEM.ContentBuilding.Items;

/// <summary>How the picture of one thing is made. Its row also tells what the thing is called and is good for.</summary>
sealed record Recipe
{
    /// <summary>The picture's name, under which the server tells of it.</summary>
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
            Tone.Of(Colors[0]),
            Tone.Of(Colors[^1]),
            Metal switch
            {
                Metal.Silver => Tone.Silver,
                Metal.Bronze => Tone.Bronze,
                _ => Tone.Gold,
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
