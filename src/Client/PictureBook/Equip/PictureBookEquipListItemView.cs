namespace VEM.PictureBook;

/// <summary>The row of a kind of equipment. It shows no level, because only single pieces have one.</summary>
public sealed class PictureBookEquipListItemView : EquipListItemView
{
    protected override void ShowState(EquipSubListItemModel row)
    {
        base.ShowState(row);
        IconView.UpdateCountTitleText("");
        IconView.UpdateCountText("");
    }
}
