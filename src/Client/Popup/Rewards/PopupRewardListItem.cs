namespace VEM.Popup;

/// <summary>The model of one tile in the list of rewards.</summary>
/// <param name="remark">A line of text below the name.</param>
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
        // The stars leave no room for the count, so show it after the name.
        bool hasStars = row.Reward is { Rarity: > 0, Type: RewardType.Chara or RewardType.Equip };
        string count = $"×{row.Reward.Count}";
        _itemName.SetText(hasStars ? $"{row.Reward.Name} {count}" : row.Reward.Name);
        _count.SetTextOrHide(hasStars ? "" : count);
        remark.SetTextOrHide(row.Remark);
        _icon.UpdateReward(row.Reward with { Count = 0 }, row.GetIdValue()).Forget();
    }

    /// <summary>Hides the tile for a moment, and then lets it pop up with a sparkle.</summary>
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
