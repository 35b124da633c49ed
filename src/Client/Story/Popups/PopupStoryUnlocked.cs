namespace VEM.Story;

public sealed class PopupStoryUnlockedModel(StoryDetailModel episode, UnlockCostItemEntity key) : StoryPopupModel(actions: 1)
{
    public StoryDetailModel Episode => episode;
    public string ItemName => key.item_name;
    public string ItemPath => ItemModel.GetPath(key.illust_id, (int)ItemType.Item, (int)ItemThumbType.L);
    public int HaveItemCount => key.have_count;

    /// <summary>The number of items that the player would have left; negative if there are too few.</summary>
    public int LeftItemCount => key.have_count - key.cost_count;
}

[FromTemplate]
public sealed class PopupStoryUnlockedView : PopupViewBase
{
    static readonly SKColor tooLittle = SKColor.Parse("#d2304c");

    StoryDetailSubListItem episode = null!;
    SpriteView UseItemIcon = null!;
    VEMTextLabel ItemName = null!;
    VEMTextLabel haveItemCount = null!;
    VEMTextLabel UsedItemCount = null!;
    SceneObject shortage = null!;

    public override async Task UpdateView(IModel model)
    {
        var price = (PopupStoryUnlockedModel)model;
        episode.UpdateView(price.Episode);
        episode.HideLock();
        ItemName.SetText(price.ItemName);
        haveItemCount.SetText($"{price.HaveItemCount}");
        UsedItemCount.SetText($"{price.LeftItemCount}");
        if (price.LeftItemCount < 0)
            UsedItemCount.SetColor(tooLittle);
        shortage.SetActive(price.LeftItemCount < 0);
        btns[DialogButton.Yes].UpdateInteractable(price.LeftItemCount >= 0);
        await Task.WhenAll(UseItemIcon.UpdateRender(price.ItemPath), base.UpdateView(model));
    }
}

/// <summary>Asks whether to spend keys to unlock an episode of an event.</summary>
public sealed class PopupStoryUnlockedPresenter()
    : PopupPresenterBase<PopupStoryUnlockedModel, PopupStoryUnlockedView>("Assets/Prefabs/Popup/Story/PopupStoryUnlockedView.prefab");
