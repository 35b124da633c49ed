namespace VEM.Rewards;

/// <summary>An icon in the lists of a stage's enemies and rewards, and in the warehouse.</summary>
/// <param name="picture">The picture's file name, without its extension.</param>
public sealed class PopupQuestDetailListItemModel(int id, ItemType iconType, string picture) : PlainListItemModel(id)
{
    /// <summary>What the number under the icon means.</summary>
    public enum eCountType
    {
        Non = -1,
        HaveCount = 0,
        Level = 1,
    }

    /// <summary>The kind of thing that the icon shows.</summary>
    public ItemType TabType => iconType;

    /// <summary>The name, for lists that have room for it.</summary>
    public string Name { get; init; } = "";
    public int Rarity { get; init; }
    public int Attribute { get; init; }

    /// <summary>The attribute to which an enemy is weak; 0 for none.</summary>
    public int Weakness { get; init; }
    public int Role { get; init; }
    public int EquipPart { get; init; }
    public int EquipType { get; init; }
    public bool IsBoss { get; init; }

    /// <summary>The clear rank that is needed for the reward.</summary>
    public int ConditionRank { get; init; }
    public bool IsRecieve { get; init; }
    public int BottomCount { get; init; }
    public eCountType BottomCountType { get; init; }

    /// <summary>Whether the icon shows an item that contains others.</summary>
    public bool IsGroupItem { get; init; }

    /// <summary>The time until the item expires; "" if it doesn't.</summary>
    public string RemainingTime { get; init; } = "";

    /// <summary>Returns the path of the icon's picture.</summary>
    public string GetPath() =>
        iconType is ItemType.Item or ItemType.Chara or ItemType.Equip
            ? $"{ItemModel.GetPrefix((int)iconType, (int)ItemThumbType.L)}{picture}.png"
            : $"{ItemModel.GetPrefix((int)ItemType.Item, (int)ItemThumbType.S)}{picture}.png";
}
