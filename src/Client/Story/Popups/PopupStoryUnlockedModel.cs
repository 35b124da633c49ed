namespace VEM.Story;

public sealed class PopupStoryUnlockedModel(StoryDetailModel episode, UnlockCostItemEntity key) : StoryPopupModel(actions: 1)
{
    public StoryDetailModel Episode => episode;
    public string ItemName => key.item_name;
    public string ItemPath => ItemModel.GetPath(key.illust_id, (int)ItemType.Item, (int)ItemThumbType.L, "1", "1");
    public int HaveItemCount => key.have_count;

    /// <summary>Below 0 when the player has too few.</summary>
    public int LeftItemCount => key.have_count - key.cost_count;
}
