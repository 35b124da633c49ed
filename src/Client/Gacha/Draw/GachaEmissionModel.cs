namespace VEM.Gacha;

/// <summary>
/// One character that was drawn from a gacha. Screens that play her entrance animation again create this model themselves.
/// </summary>
public sealed record GachaEmissionModel
{
    /// <summary>From this rarity on, all characters are presented in the same way.</summary>
    public const int TopRarity = 3;

    public int UnitId { get; init; }
    public string CharaName { get; init; } = "";
    public string UnitName { get; init; } = "";
    public int AttrType { get; init; }
    public int UnitRarity { get; init; }
    public bool IsNew { get; init; }

    /// <summary>The number of pieces that the player receives for a character whom they already have.</summary>
    public int ItemCount { get; init; }

    /// <summary>The id of the pieces' picture; empty if there are no pieces.</summary>
    public string ItemIllustId { get; init; } = "";

    /// <summary>The sentence on the character's card.</summary>
    public string CharaSerif { get; init; } = "";

    /// <summary>Which of the four transformations the character has, starting with 1.</summary>
    public int CutType { get; init; } = 1;

    public bool IsTop => UnitRarity >= TopRarity;

    /// <summary>The number of stars in the animation, from 1 to <see cref="TopRarity"/>.</summary>
    public int Stars => Math.Clamp(UnitRarity, 1, TopRarity);

    /// <summary>The path of the pieces' picture; null if there are no pieces.</summary>
    public string? PiecePath => string.IsNullOrEmpty(ItemIllustId) ? null : $"Assets/AssetBundles/Sprites/Item/L/{ItemIllustId}.png";

    public static GachaEmissionModel Of(GachaEmissionEntity drawn) =>
        new()
        {
            UnitId = drawn.unit_id,
            CharaName = drawn.character_name,
            UnitName = drawn.unit_name,
            AttrType = drawn.attr_type,
            UnitRarity = drawn.rarity,
            IsNew = drawn.is_new.IsSet(),
            ItemCount = drawn.item_count,
            ItemIllustId = drawn.item_illust_id,
            CharaSerif = drawn.direct_dialogue,
            CutType = drawn.direct_cut_in_pattern,
        };
}
