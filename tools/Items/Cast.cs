namespace VEM.ContentBuilding.Items;

/// <summary>What the table of characters tells of their pieces, the items that make a character rise.</summary>
sealed record Cast(Character[] Characters);

sealed record Character(int Id, int Element, Hair Hair)
{
    static readonly string[] signs = ["star", "flame", "drop", "bolt", "sun", "moon"];

    static readonly string[] elementColors = ["#8a94b8", "#ee5a48", "#3f92e6", "#f0a820", "#e0b850", "#7a4ec8"];

    public Recipe Piece =>
        new()
        {
            Illust = $"item_pi_{Id:0000000}",
            Rarity = 4,
            Kind = "piece",
            Emblem = signs[Element],
            Colors = [Hair.Color, elementColors[Element]],
        };
}

sealed record Hair(string Color);
