namespace VEM.Missions;

/// <summary>A reward on the reward panel.</summary>
[FromTemplate]
public sealed class LoginBonusRewardListItemView : ListItemViewBase<LoginBonusRewardSubListItemModel>
{
    CommonIconView icon = null!;
    VEMTextLabel nameText = null!;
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
