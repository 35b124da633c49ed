namespace VEM.Equipment;

public enum EquipListItemType
{
    Equip = 0,

    /// <summary>An item that stands in for a piece as material.</summary>
    Item = 1,
}

/// <summary>A row of an equipment list.</summary>
/// <param name="index">Its place in the list, which its touches tell.</param>
public sealed class EquipSubListItemModel(int index, EquipDataModel equipData, EquipListItemType itemType = EquipListItemType.Equip)
    : PlainListItemModel(index)
{
    public override int Type => (int)itemType;
    public EquipListItemType ItemType => itemType;
    public EquipDataModel EquipData => equipData;

    /// <summary>Which figure its cell shows.</summary>
    public EquipSortType SortType { get; init; } = EquipSortType.Level;

    /// <summary>Marked, or in a list of several choices ticked.</summary>
    public bool IsSelected { get; set; }
    public bool IsGrayOut { get; set; }
}
