namespace VEM.Equipment;

/// <summary>The rows of an equipment list.</summary>
public sealed class EquipSubListModel(params CustomeEventType[] eventTypes) : ListModel(eventTypes)
{
    public IEnumerable<EquipSubListItemModel> Rows => ListItems.Cast<EquipSubListItemModel>();

    /// <summary>The row with the index that a touch event reports.</summary>
    public EquipSubListItemModel this[int index] => (EquipSubListItemModel)ListItems[index];

    /// <summary>Creates a row for each piece. None of them is selected.</summary>
    public EquipSubListModel Fill(IEnumerable<EquipDataModel> pieces, EquipSortType sortType = EquipSortType.Level)
    {
        SetListItems([.. pieces.Select((piece, index) => new EquipSubListItemModel(index, piece) { SortType = sortType })]);
        return this;
    }

    /// <summary>Returns the row of the same owned piece, even if the given model comes from an earlier answer of the server.</summary>
    public EquipSubListItemModel? Find(EquipDataModel? piece) => Rows.FirstOrDefault(row => row.EquipData.U_Id == piece?.U_Id);

    /// <summary>Selects the rows of these pieces, and no others.</summary>
    public void Mark(params IReadOnlyCollection<EquipDataModel> pieces)
    {
        foreach (EquipSubListItemModel row in Rows)
            row.IsSelected = pieces.Contains(row.EquipData);
    }
}
