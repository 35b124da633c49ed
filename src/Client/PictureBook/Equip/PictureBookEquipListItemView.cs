namespace VEM.PictureBook;

/// <summary>The row of a kind of equipment. Only single pieces have a level, so none is shown.</summary>
public sealed class PictureBookEquipListItemView : EquipListItemView
{
    protected override void ShowState(EquipSubListItemModel row)
    {
        base.ShowState(row);
        IconView.UpdateCountTitleText("");
        IconView.UpdateCountText("");
    }
}
