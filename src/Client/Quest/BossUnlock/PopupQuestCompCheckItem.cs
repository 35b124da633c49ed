namespace VEM.Quest;

/// <summary>The item with which the player can unlock a boss.</summary>
public sealed class PopupQuestCompCheckItemModel(UnlockCostItemEntity item, int useCount = 1)
    : PopupModel(PopupController.TopLayer, PopupButtons.CrossNoYes, autoHide: true)
{
    public string ItemName => item.item_name;
    public string ItemPath => ItemModel.GetPath(item.illust_id, (int)ItemType.Item, (int)ItemThumbType.L);
    public int CurrentCount => item.have_count;
    public int ResultCount => item.have_count - useCount;
}

[FromTemplate]
public sealed class PopupQuestCompCheckItemView : PopupViewBase
{
    VEMTextLabel bodyText = null!;
    VEMTextLabel currentCount = null!;
    VEMTextLabel resultCount = null!;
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

/// <summary>Asks whether to spend an item to unlock a boss.</summary>
public sealed class PopupQuestCompCheckItemPresenter()
    : PopupPresenterBase<PopupQuestCompCheckItemModel, PopupQuestCompCheckItemView>(
        "Assets/Prefabs/Popup/Quest/Camp/PopupQuestCampCheckItemView.prefab"
    );
