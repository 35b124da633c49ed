namespace VEM.Equipment;

/// <summary>A cell of a list in which one piece is chosen.</summary>
public class EquipListItemView : ListItemViewBase
{
    [FromTemplate]
    protected EquipCommonIconView IconView = null!;

    public sealed override void UpdateView(IListItemModel model)
    {
        base.UpdateView(model);
        var row = (EquipSubListItemModel)model;
        (row.ItemType == EquipListItemType.Item ? IconView.ShowMaterial(row.EquipData) : IconView.Show(row.EquipData, row.SortType)).Forget();
        ShowState(row);
    }

    protected virtual void ShowState(EquipSubListItemModel row)
    {
        IconView.SetSelected(row.IsSelected);
        IconView.GrayOut(row.IsGrayOut);
        // The two notices stand in the same place, and the awakening is the greater news.
        IconView.UpdateNoticeBadge(row.EquipData is { NoticeFlg: true, NoticeCanEquipAwake: false });
    }

    protected override void OnDestroy() => IconView.Dispose();
}
