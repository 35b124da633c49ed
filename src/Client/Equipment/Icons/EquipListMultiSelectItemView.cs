namespace VEM.Equipment;

/// <summary>A cell of a list in which the player selects several pieces.</summary>
public sealed class EquipListMultiSelectItemView : EquipListItemView
{
    protected override void ShowState(EquipSubListItemModel row) => IconView.SetCheckMark(row.IsSelected);
}
