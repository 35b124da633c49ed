namespace VEM.Gacha;

/// <summary>One drawn character. A screen that replays her entrance makes one by hand.</summary>
public sealed record GachaEmissionModel
{
    /// <summary>From here on every rarity is presented alike.</summary>
    public const int TopRarity = 3;

    public int UnitId { get; init; }
    public string CharaName { get; init; } = "";
    public string UnitName { get; init; } = "";
    public int AttrType { get; init; }
    public int UnitRarity { get; init; }
    public bool IsNew { get; init; }

    /// <summary>The pieces that come in the place of a character whom the player has already.</summary>
    public int ItemCount { get; init; }

    /// <summary>Empty where there are no pieces.</summary>
    public string ItemIllustId { get; init; } = "";

    /// <summary>The line on her card.</summary>
    public string CharaSerif { get; init; } = "";

    /// <summary>Which of the four transformations is hers, from 1.</summary>
    public int CutType { get; init; } = 1;

    public bool IsTop => UnitRarity >= TopRarity;

    /// <summary>Her rarity as the presentation shows it.</summary>
    public int Stars => Math.Clamp(UnitRarity, 1, TopRarity);

    /// <summary>Null where there are no pieces.</summary>
    public string? PiecePath => string.IsNullOrEmpty(ItemIllustId) ? null : $"Assets/AssetBundles/Sprites/Item/L/{ItemIllustId}.png";

    public static GachaEmissionModel Of(GachaEmissionEntity drawn) =>
        new()
        {
            UnitId = drawn.unit_id,
            CharaName = drawn.character_name,
            UnitName = drawn.unit_name,
            AttrType = drawn.attr_type,
            UnitRarity = drawn.rarity,
            IsNew = drawn.is_new > 0,
            ItemCount = drawn.item_count,
            ItemIllustId = drawn.item_illust_id,
            CharaSerif = drawn.direct_dialogue,
            CutType = drawn.direct_cut_in_pattern,
        };
}
