namespace VEM.Missions;

/// <summary>A reward on the reward panel.</summary>
public sealed class LoginBonusRewardListItemView : ListItemViewBase<LoginBonusRewardSubListItemModel>
{
    [FromTemplate]
    CommonIconView icon = null!;

    [FromTemplate]
    VEMTextLabel nameText = null!;

    [FromTemplate]
    VEMTextLabel countText = null!;

    protected override void Draw(LoginBonusRewardSubListItemModel row)
    {
        LoginBonusIconModel day = row.Item;
        LoginBonusReward.Show(icon, day).Forget();
        icon.UpdateCountText("");
        nameText.SetText(day.RewardType == RewardType.Chara ? day.Unit.Name : day.Item.GetNameValue());
        countText.SetText($"{day.Item.GetCountValue()}");
    }
}
