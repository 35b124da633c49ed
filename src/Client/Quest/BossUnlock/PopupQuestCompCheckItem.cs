namespace VEM.Quest;

public sealed class PopupQuestCompCheckItemView : PopupViewBase
{
    [FromTemplate]
    VEMTextLabel bodyText = null!;

    [FromTemplate]
    VEMTextLabel currentCount = null!;

    [FromTemplate]
    VEMTextLabel resultCount = null!;

    [FromTemplate]
    SpriteView ItemSprite = null!;

    public override Task UpdateView(IModel model)
    {
        var price = (PopupQuestCompCheckItemModel)model;
        bodyText.SetText($"{price.ItemName}を消費して\nボスを解放しますか？");
        currentCount.SetText($"{price.CurrentCount}");
        resultCount.SetText($"{price.ResultCount}");
        ItemSprite.UpdateRender(price.ItemPath).Forget();
        return base.UpdateView(model);
    }
}
