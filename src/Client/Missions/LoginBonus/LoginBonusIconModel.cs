namespace VEM.Missions;

/// <summary>One day of a login bonus: its reward, and whether it was stamped.</summary>
public sealed class LoginBonusIconModel : ModelBase
{
    /// <param name="compCount">The number of days for which the player has received the reward, including today.</param>
    /// <param name="bonusStamp">The name of the stamp's picture.</param>
    public LoginBonusIconModel(LoginBonusListItemEntity day, int compCount, string bonusStamp)
    {
        LoginNum = day.login_bonus_no;
        RewardType = (RewardType)day.reward_type;
        BonusStamp = bonusStamp;
        IsNext = LoginNum == compCount + 1;
        IsClear = LoginNum == compCount;
        IsCompleted = LoginNum < compCount;
        Item.SetCount(day.reward_count);
        if (RewardType == RewardType.Chara)
            FillUnit(day);
        else
            FillItem(day);
    }

    /// <summary>The day's number, from 1.</summary>
    public int LoginNum { get; }
    public RewardType RewardType { get; }
    public string BonusStamp { get; }

    /// <summary>The reward. For a character, only the amount is set here, and <see cref="Unit"/> contains the rest.</summary>
    public ItemModel Item { get; } = new();
    public UnitModel Unit { get; } = new();

    /// <summary>Whether this is the day after today's.</summary>
    public bool IsNext { get; }

    /// <summary>Whether this is today's reward, which is being stamped.</summary>
    public bool IsClear { get; }

    /// <summary>Whether this day was stamped before today.</summary>
    public bool IsCompleted { get; }

    void FillUnit(LoginBonusListItemEntity day)
    {
        Unit.SetIdValue(day.reward_id);
        Unit.Name = day.reward_name;
        Unit.Rarity = day.rarity;
        Unit.Attribute = day.attr_type;
        Unit.Role = day.role;
        Unit.Picture.SetId(day.reward_id).SetCharaName(day.reward_name).SetThumbPattern(CharaThumbPattern.Default);
    }

    void FillItem(LoginBonusListItemEntity day) =>
        Item.SetIdValue(day.reward_id)
            .SetNameValue(day.reward_name)
            .SetDetailValue(day.detail)
            .SetRarityValue(day.rarity)
            .SetPathValue(day.reward_illust_id)
            .SetThumbTypeValue((int)ItemThumbType.L)
            .SetTypeValue(day.reward_type);
}
