namespace VEM.Equipment;

/// <summary>A cell of a list in which the player selects one piece.</summary>
[FromTemplate]
public class EquipListItemView : ListItemViewBase<EquipSubListItemModel>
{
    protected EquipCommonIconView IconView = null!;

    protected sealed override void Draw(EquipSubListItemModel row)
    {
        (
            row.ItemType == EquipListItemType.Item ? IconView.ShowMaterial(row.EquipData) : IconView.Show(row.EquipData, row.SortType)
        ).Forget();
        ShowState(row);
    }

    protected virtual void ShowState(EquipSubListItemModel row)
    {
        IconView.SetSelected(row.IsSelected);
        IconView.GrayOut(row.IsGrayOut);
        // Both notices are in the same position, and the one about the awakening is more important.
        IconView.UpdateNoticeBadge(row.EquipData is { NoticeFlg: true, NoticeCanEquipAwake: false });
    }
}
