namespace VEM.PictureBook;

/// <summary>A kind of equipment, which has no level.</summary>
public sealed class PictureBookEquipListItemView : EquipListItemView
{
    protected override void ShowState(EquipSubListItemModel row)
    {
        base.ShowState(row);
        IconView.UpdateCountTitleText("");
        IconView.UpdateCountText("");
    }
}
