namespace VEM.Story;

public sealed class PopupStoryReciveRewardModel(StoryRewardListEntity reward) : StoryPopupModel
{
    public string Path => ItemModel.GetPath(reward.reward_illust_id, reward.reward_type, (int)ItemThumbType.L, "1", "1");
    public int Rarity => reward.rarity;
    public string Text => $"{reward.reward_name} ×{reward.reward_count}";
}
