namespace VEM.Quest;

/// <summary>The item that would release a boss.</summary>
public sealed class PopupQuestCompCheckItemModel(UnlockCostItemEntity item, int useCount = 1)
    : PopupModel(PopupController.TopLayer, PopupButtons.CrossNoYes, autoHide: true)
{
    public string ItemName => item.item_name;
    public string ItemPath => ItemModel.GetPath(item.illust_id, (int)ItemType.Item, (int)ItemThumbType.L, "1", "1");
    public int CurrentCount => item.have_count;
    public int ResultCount => item.have_count - useCount;
}
