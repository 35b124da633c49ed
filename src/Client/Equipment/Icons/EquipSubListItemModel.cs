namespace VEM.Equipment;

public enum EquipListItemType
{
    Equip = 0,

    /// <summary>An item that can be used as material instead of a piece of equipment.</summary>
    Item = 1,
}

/// <summary>A row of an equipment list.</summary>
/// <param name="index">The row's index in the list, which its touch events report.</param>
public sealed class EquipSubListItemModel(int index, EquipDataModel equipData, EquipListItemType itemType = EquipListItemType.Equip)
    : PlainListItemModel(index)
{
    public override int Type => (int)itemType;
    public EquipListItemType ItemType => itemType;
    public EquipDataModel EquipData => equipData;

    /// <summary>The list's sort type. It decides which value the cell shows.</summary>
    public EquipSortType SortType { get; init; } = EquipSortType.Level;

    /// <summary>Whether the row is selected. A list in which several rows can be selected shows this as a tick.</summary>
    public bool IsSelected { get; set; }
    public bool IsGrayOut { get; set; }
}
