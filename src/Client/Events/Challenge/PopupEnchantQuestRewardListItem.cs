namespace VEM.Events;

public sealed class PopupEnchantQuestRewardListItemModel(EnchantDropDataModel drop, int position) : PlainListItemModel(position)
{
    public EnchantDropDataModel Drop => drop;

    /// <summary>Returns the reward whose icon was touched.</summary>
    public static RewardDetail Touched(IListModel list, CustomEventData touch) =>
        ((PopupEnchantQuestRewardListItemModel)list.ListItems[touch.Id]).Drop.RewardItem[((CustomGroupItemEventData)touch).Id2];
}

/// <summary>The row of a step, with the damage that it requires and its rewards. Only the rewards' icons can be touched.</summary>
[FromTemplate]
public sealed class PopupEnchantQuestRewardListItemView : ListItemViewBase<PopupEnchantQuestRewardListItemModel>
{
    EnchantQuestStepListItemView step = null!;
    VEMTextLabel damageText = null!;
    List<CommonIconView> rewardItems = [];

    /// <summary>The reward's name, which is shown only if there is a single reward.</summary>
    VEMTextLabel rewardName = null!;

    SceneObject grayPanel = null!;
    SceneObject getStamp = null!;
    SceneObject myStepMark = null!;

    public override Observable<CustomEventData> OnClick =>
        rewardItems
            .Select(icon => icon.OnClick)
            .Merge()
            .Select(
                CustomEventData (touch) =>
                    new CustomGroupItemEventData(Model!.GetIdValue(), touch.Id, 0, touch.Position, touch.PointerEvent)
            );

    public override void Initialize(CustomeEventType[] events)
    {
        base.Initialize([]);
        rewardItems.ForEach(icon => icon.Initialize(events));
    }

    protected override void Draw(PopupEnchantQuestRewardListItemModel row)
    {
        EnchantDropDataModel drop = row.Drop;
        step.UpdateView(new(drop.Step, StepMaxNum: drop.Step, drop.IsMyStep ? drop.Step : DamageSteps.NoStep, drop.IsReach));
        damageText.SetText($"{drop.Damage}pt～");
        grayPanel.SetActive(drop.IsReach);
        getStamp.SetActive(drop.IsReach);
        myStepMark.SetActive(drop.IsMyStep);
        rewardName.SetTextOrHide(drop.RewardItem is [var only] ? only.Name : "");
        foreach (var (place, icon) in rewardItems.Index())
        {
            RewardDetail? reward = drop.RewardItem.ElementAtOrDefault(place);
            icon.Object.SetActive(reward is not null);
            if (reward is null)
                continue;
            icon.UpdateReward(reward, place).Forget();
            icon.UpdateCountText($"×{(reward.Count > 0 ? reward.Count : "")}");
        }
    }
}
