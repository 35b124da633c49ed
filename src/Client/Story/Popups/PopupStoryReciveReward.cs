namespace VEM.Story;

public sealed class PopupStoryReciveRewardModel(StoryRewardListEntity reward) : StoryPopupModel
{
    public string Path => ItemModel.GetPath(reward.reward_illust_id, reward.reward_type, (int)ItemThumbType.L);
    public int Rarity => reward.rarity;
    public string Text => $"{reward.reward_name} ×{reward.reward_count}";
    public override bool IsShownOnce => true;
}

[FromTemplate]
public sealed class PopupStoryReciveRewardView : PopupViewBase
{
    CommonIconView icon = null!;
    VEMTextLabel itemText = null!;

    public override async Task UpdateView(IModel model)
    {
        var reward = (PopupStoryReciveRewardModel)model;
        itemText.SetText(reward.Text);
        await Task.WhenAll(icon.UpdateIcon(reward.Path, id: 0, type: 0, reward.Rarity, isCommon: false), base.UpdateView(model));
        GameUtility.PlaySe(Se.Received);
    }
}

/// <summary>Shows the reward for reading an episode for the first time.</summary>
public sealed class PopupStoryReciveRewardPresenter()
    : PopupPresenterBase<PopupStoryReciveRewardModel, PopupStoryReciveRewardView>(
        "Assets/Prefabs/Popup/Story/PopupStoryReciveRewardView.prefab"
    );
