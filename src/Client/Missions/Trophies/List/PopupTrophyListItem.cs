namespace VEM.Missions;

public sealed class PopupTrophyListItemModel(TrophyListEntity trophy, int position) : RewardListItemModel(AsItem(trophy), position)
{
    public bool IsPossession { get; } = trophy.is_possession == 1;
    public string StageClass { get; } = trophy.stage_text;
    public string Score { get; } = trophy.score;

    static RewardDetail AsItem(TrophyListEntity trophy) =>
        new(RewardType.Item, trophy.item_id)
        {
            Name = trophy.name,
            Detail = trophy.detail,
            IllustId = trophy.illust_id,
            Rarity = trophy.rarity,
            HaveCount = trophy.have_count,
        };
}

/// <summary>A trophy, and what the player must do for it. Only its icon can be tapped.</summary>
[FromTemplate]
public sealed class PopupTrophyListItemView : ListItemViewBase<PopupTrophyListItemModel>
{
    CommonIconView itemIcon = null!;
    VEMTextLabel itemName = null!;
    VEMTextLabel bodyText = null!;
    VEMTextLabel stageText = null!;
    SceneObject completeRoot = null!;

    public override Observable<CustomEventData> OnClick => itemIcon.OnClick;

    public override void Initialize(CustomeEventType[] events) => itemIcon.Initialize(events);

    protected override void Draw(PopupTrophyListItemModel model)
    {
        itemIcon.UpdateReward(model.Reward, model.GetIdValue()).Forget();
        itemName.SetText(model.Reward.Name);
        bodyText.SetText(model.Score);
        stageText.SetText(model.StageClass);
        completeRoot.SetActive(model.IsPossession);
    }
}
