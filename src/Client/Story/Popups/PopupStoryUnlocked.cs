namespace VEM.Story;

public sealed class PopupStoryUnlockedView : PopupViewBase
{
    [FromTemplate]
    StoryDetailSubListItem episode = null!;

    [FromTemplate]
    SpriteView UseItemIcon = null!;

    [FromTemplate]
    VEMTextLabel ItemName = null!;

    [FromTemplate]
    VEMTextLabel haveItemCount = null!;

    [FromTemplate]
    VEMTextLabel UsedItemCount = null!;

    [FromTemplate]
    SceneObject shortage = null!;

    public override async Task UpdateView(IModel model)
    {
        var price = (PopupStoryUnlockedModel)model;
        episode.UpdateView(price.Episode);
        episode.HideLock();
        ItemName.SetText(price.ItemName);
        haveItemCount.SetText($"{price.HaveItemCount}");
        UsedItemCount.SetText($"{price.LeftItemCount}");
        shortage.SetActive(price.LeftItemCount < 0);
        btns[DialogButton.Yes].UpdateInteractable(price.LeftItemCount >= 0);
        await Task.WhenAll(UseItemIcon.UpdateRender(price.ItemPath), base.UpdateView(model));
    }
}
