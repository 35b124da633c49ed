namespace VEM.Popup;

/// <summary>One tile of the list.</summary>
/// <param name="remark">A line below the name.</param>
public sealed class PopupRewardListItemModel(RewardDetail reward, int position, string remark) : RewardListItemModel(reward, position)
{
    public string Remark => remark;
}

[FromTemplate]
public sealed class PopupRewardListItemView : ListItemViewBase<PopupRewardListItemModel>
{
    CommonIconView _icon = null!;
    VEMTextLabel _itemName = null!;
    VEMTextLabel _count = null!;
    VEMTextLabel remark = null!;
    TimelinePlayer arrival = null!;

    protected override void Draw(PopupRewardListItemModel row)
    {
        // Over the stars there is no room for a number.
        bool hasStars = row.Reward is { Rarity: > 0, Type: RewardType.Chara or RewardType.Equip };
        string count = $"×{row.Reward.Count}";
        _itemName.SetText(hasStars ? $"{row.Reward.Name} {count}" : row.Reward.Name);
        _count.SetTextOrHide(hasStars ? "" : count);
        remark.SetTextOrHide(row.Remark);
        _icon.UpdateReward(row.Reward with { Count = 0 }, row.GetIdValue()).Forget();
    }

    /// <summary>Stays hidden for a moment, and then pops up with a sparkle.</summary>
    public void Arrive(TimeSpan after)
    {
        arrival.Play();
        arrival.Pause();
        StartRoutine(async stop =>
        {
            await Clock.DelayReal(after, stop);
            arrival.Play();
            GameUtility.PlaySe(Se.Appear);
        });
    }

    protected override void OnDisable() => arrival.Stop();
}
