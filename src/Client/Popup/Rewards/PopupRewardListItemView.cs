namespace VEM.Popup;

public sealed class PopupRewardListItemView : ListItemViewBase
{
    [FromTemplate]
    CommonIconView _icon = null!;

    [FromTemplate]
    VEMTextLabel _itemName = null!;

    [FromTemplate]
    VEMTextLabel _count = null!;

    public override void UpdateView(IListItemModel model)
    {
        base.UpdateView(model);
        var item = (ItemModel)((PopupRewardListItemModel)model).Icon.Item;
        _itemName.SetText(item.GetNameValue());
        _count.SetText($"×{item.GetCountValue()}");
        _icon.UpdateIcon(item.GetPath(), item.GetIdValue(), 0, item.GetRarityValue(), false).Forget();
    }

    public override void Dispose()
    {
        base.Dispose();
        _icon.Dispose();
    }
}
