namespace VEM.Character;

/// <summary>The next increase of a character's level limit, and its cost.</summary>
public sealed class CharaDetailLimitReleaseModel(LvLimitDataResultEntity data)
{
    const int Coin = 2001;

    LvLimitDataListEntity? Next => data.lv_limit_list.FirstOrDefault();

    public bool IsPossible => Next is not null;
    public int BeforeLimitCount => data.lv_limit_count;
    public int BeforeLimitLv => data.max_lv;
    public int AfterLimitCount => Next?.lv_limit_count ?? BeforeLimitCount;
    public int AfterLimitLv => Next?.max_lv ?? BeforeLimitLv;
    public int LevelUpCount => AfterLimitCount - BeforeLimitCount;

    /// <summary>The materials. The most common come first, and the coins last.</summary>
    public IReadOnlyList<ItemModel> NeedItems =>
        field ??= [
            .. GrowthCosts
                .Of(data.lv_limit_list.Take(LevelUpCount).SelectMany(step => step.cost_item_list), data.mtrl_list)
                .OrderBy(item => item.GetIdValue() == Coin)
                .ThenBy(item => item.GetRarityValue()),
        ];
}
