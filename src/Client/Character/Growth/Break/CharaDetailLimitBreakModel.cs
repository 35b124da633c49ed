namespace VEM.Character;

/// <summary>The next star of a character or, after the last star, her next core level: what it brings and what it costs.</summary>
public sealed class CharaDetailLimitBreakModel(RarityUpDataResultEntity data, UnitModel unit)
{
    /// <summary>The page describes the character's ability from this rarity on.</summary>
    const int AbilityStartRarity = 4;

    RarityListEntity? NextStar => data.rarity_list.FirstOrDefault();

    public bool IsCore => data.rarity >= data.max_rarity;
    public bool IsPossible => NextStar is not null || data.unique_skill_lv < data.max_unique_skill_lv;
    public bool CanBreak => IsPossible && GrowthCosts.CanPay(NeedItems);
    public int ExecCount => IsCore ? 1 : RarityAfter - RarityBefore;

    public int MaxRarity => data.max_rarity;
    public int RarityBefore => data.rarity;
    public int RarityAfter => NextStar?.rarity ?? data.rarity;

    /// <summary>The highest core level; 0 until the character has all stars.</summary>
    public int MaxCoreLv => IsCore ? data.max_core_lv : 0;
    public int CoreLvBefore => data.core_lv;
    public int CoreLvAfter => Math.Min(data.core_lv + 1, MaxCoreLv);

    public StatusModel Status { get; } = unit.GetTotalStatus();

    public StatusModel TempStatus =>
        NextStar is not { } star
            ? Status
            : Status.Add(
                new StatusModel
                {
                    Hp = star.diff_hp,
                    Attack = star.diff_attack,
                    Critical = star.diff_critical,
                    InitExGauge = star.init_ex_gauge - data.init_ex_gauge,
                    RecoverEx = star.ex_gauge_rate - data.ex_gauge_rate,
                    MinWait = star.min_wt - data.min_wt,
                    MaxWait = star.max_wt - data.max_wt,
                }
            );

    public IReadOnlyList<ItemModel> NeedItems => field ??= GrowthCosts.Of(Cost, data.mtrl_list);

    /// <summary>The EX skill that a further star unlocks; null for none.</summary>
    public RaritySkillEntity? ExSkill => data.skill_data is [var skill, ..] && data.rarity < skill.unlock_rarity ? skill : null;

    /// <summary>The description of <see cref="ExSkill"/>.</summary>
    public string ExSkillDetail => unit.Skills[1].Detail;
    public bool StaysLocked => RarityAfter < ExSkill?.unlock_rarity;

    public string UniqueSkillDetail =>
        RarityAfter < AbilityStartRarity
            ? ""
            : string.Join(
                '\n',
                data.unique_skill_data_list.Select(NextLevel).OfType<UniqueSkillLvEntity>().Select(level => MarkChanges(level.detail))
            );

    /// <summary>
    /// Highlights what a core level changes in the character's ability. A star brings a new ability, in which nothing is highlighted.
    /// </summary>
    string MarkChanges(string ability) =>
        IsCore ? RaisedText.Of(string.Join('。', unit.Abilitys.Select(known => known.Detail)), ability) : ability;

    RarityUpCostItemEntity[] Cost =>
        (IsCore ? NextLevel(data.unique_skill_data_list.LastOrDefault())?.cost_item_list : NextStar?.cost_item_list) ?? [];

    UniqueSkillLvEntity? NextLevel(UniqueSkillDataEntity? ability) => ability?.skill_lv_list.ElementAtOrDefault(data.unique_skill_lv);
}
