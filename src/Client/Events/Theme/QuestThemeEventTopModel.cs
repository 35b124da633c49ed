namespace VEM.Events;

/// <summary>The stages of a theme event: the normal ones, and the damage challenges.</summary>
public sealed class QuestThemeEventTopModel : ModelBase
{
    const float TabFontSize = 24;

    /// <summary>The number of a stage is its id modulo this.</summary>
    const int StageIdDivisor = 100;

    int unlockedCount;

    public ThemeEventSubListItemModel[] NormalRows { get; private set; } = [];
    public ChallengeListItemModel[] ChallengeRows { get; private set; } = [];
    public EnchantRewardListItemModel[] RewardListItemModels { get; private set; } = [];

    /// <summary>The tabs. There is one for each kind of stage that the event has.</summary>
    public TabModel TabModel { get; } = new();

    public ThemeEventSubListType Shown => (ThemeEventSubListType)TabModel.GetSelectedTabValue();
    public IEnumerable<string> BossPaths => NormalRows.Select(row => row.BossSpritePath).Concat(ChallengeRows.Select(row => row.BossPath));

    public void InjectModel(ThemeEventTopEntity top, int selectTab)
    {
        ThemeEvenStageListEntity[] stages = top.stage_data ?? [];
        ThemeEvenStageListEntity[] challenges = [.. stages.Where(IsChallenge)];
        bool hasFinale = (ThemeEventPattern)top.event_pattern == ThemeEventPattern.DamageChallenge;
        unlockedCount = stages.Count(stage => stage.is_unlock == 1);
        NormalRows =
        [
            .. stages
                .Where(stage => !IsChallenge(stage))
                .Select(
                    (stage, place) =>
                        new ThemeEventSubListItemModel(place, stage, hasFinale && place == 0 ? top.event_id : stage.boss_unit_illust_id)
                        {
                            IsDisplayStageName = hasFinale,
                        }
                ),
        ];
        ChallengeRows = [.. challenges.Select((stage, place) => ChallengeRow(stage, place, challenges.Length, top.event_id))];
        RewardListItemModels = EnchantRewardListItemModel.Of(
            challenges.Length > 0 ? top.reward_list ?? [] : [],
            challenges.Select(stage => (stage.highest_total_damage, stage.stage_name))
        );
        TabModel.SetTabsValue([.. Tabs(challenges.FirstOrDefault())]);
        // If the tab that was open last is locked, select the first one: the event may have started again.
        List<ITabItemModel> tabs = TabModel.GetTabsValue();
        TabModel.SetSelectedTabValue((tabs.Find(tab => tab.Id == selectTab && !tab.IsLocked) ?? tabs[0]).Id);
    }

    static bool IsChallenge(ThemeEvenStageListEntity stage) => stage.hp_step_data?.Length > 0;

    /// <summary>
    /// Returns the number of the stage to which the list scrolls: the one that was chosen last, or else the newest unlocked one.
    /// </summary>
    public int FirstRow(int lastStageId) => lastStageId != 0 ? lastStageId % StageIdDivisor : unlockedCount;

    IEnumerable<ITabItemModel> Tabs(ThemeEvenStageListEntity? firstChallenge)
    {
        if (NormalRows.Length > 0 || firstChallenge is null)
            yield return Tab(ThemeEventSubListType.Normal, "ノーマル", isUnlocked: true, "");
        if (firstChallenge is not null)
            yield return Tab(
                ThemeEventSubListType.Challenge,
                "チャレンジ",
                firstChallenge.is_unlock_tab.IsSet(),
                firstChallenge.unlock_condition_tab
            );

        static TabItemModel Tab(ThemeEventSubListType list, string title, bool isUnlocked, string condition) =>
            new((int)list, isUnlocked, selected: false, title, TabFontSize, condition);
    }

    static ChallengeListItemModel ChallengeRow(ThemeEvenStageListEntity stage, int place, int count, int eventId) =>
        new(place, eventId, stage.hp_step_data)
        {
            Class = count - 1 - place,
            StageId = stage.stage_id,
            StageName = stage.stage_name,
            LimitCt = stage.battle_ct,
            TotalDamage = stage.highest_total_damage,
            IsUnLock = stage.is_unlock.IsSet(),
            UnlockCondition = stage.unlock_condition ?? "",
            CostStamina = stage.cost_stamina,
        };
}
