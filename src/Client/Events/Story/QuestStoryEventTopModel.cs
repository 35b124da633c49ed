namespace VEM.Events;

/// <summary>The stages of a story event, with a list for each tab. Each list begins with the highest stage.</summary>
public sealed class QuestStoryEventTopModel : IModel
{
    /// <summary>The number of a stage within its tab is the end of its id: two digits for normal stages, one for bosses.</summary>
    const int STAGEID_DIVISOR_NUM = 100;
    const int STAGEID_DIVISOR_NUM_BOSS = 10;
    const float TabFontSize = 24;

    static readonly string[] tabNames = ["ノーマル", "ハード", "ボス"];

    StoryEventTopEntity top = new();

    public void InjectModelList(StoryEventTopEntity answer) => top = answer;

    EventBossStageListEntity[] Bosses => top.boss_stage_data.stage_list;

    StoryEventStageEntity? GroupOf(StoryEventTab tab) =>
        tab == StoryEventTab.Boss ? null : top.normal_stage_list.FirstOrDefault(group => group.class_type == (int)tab + 1);

    StageListEntity[] StagesOf(StoryEventTab tab) => GroupOf(tab)?.stage_list ?? [];

    public bool IsOpen(StoryEventTab tab) => GroupOf(tab) is not { is_unlock: <= 0 };

    public TabModel Tabs(StoryEventTab selected)
    {
        var tabs = new TabModel();
        tabs.SetTabsValue([
            .. Enum.GetValues<StoryEventTab>()
                .Select(tab => new TabItemModel((int)tab, IsOpen(tab), tab == selected, tabNames[(int)tab], TabFontSize, "")),
        ]);
        return tabs;
    }

    public StoryEventSubListItemModel[] Rows(StoryEventTab tab) =>
        tab == StoryEventTab.Boss
            ? [.. Bosses.Select((boss, index) => new StoryEventSubListItemModel(index, Bosses.Length - index, boss))]
            : [.. StagesOf(tab).Select((stage, index) => new StoryEventSubListItemModel(index, StagesOf(tab).Length - index, stage))];

    /// <summary>Returns the number of the row at which a list opens, counted from the last row.</summary>
    /// <param name="playedStageId">The stage from which the player returns; 0 for none.</param>
    public int CenterOf(StoryEventTab tab, int playedStageId)
    {
        if (tab == StoryEventTab.Boss)
            return CenterOfBosses(playedStageId);
        StageListEntity[] stages = StagesOf(tab);
        int played = playedStageId % STAGEID_DIVISOR_NUM;
        if (played == 0 || stages.Length == 0)
            return stages.Length;
        if (stages[0].is_clear.IsSet())
            return Math.Min(played, stages.Length);
        return stages.Any(stage => stage.is_unlock <= 0) ? stages.Length - 1 : stages.Length;
    }

    int CenterOfBosses(int playedStageId)
    {
        int last = Bosses.Length;
        int special = Math.Max(0, Array.FindLastIndex(Bosses, boss => boss.is_special == 1));
        bool isSpecialOpen = Bosses.Any(boss => boss is { is_special: 1, is_unlock: > 0 });
        int played = playedStageId % STAGEID_DIVISOR_NUM_BOSS;
        bool comesFromBattle = played != 0;

        EventBossStageListEntity? next = Bosses.Skip(special + 1).LastOrDefault(boss => boss is { is_clear: <= 0, is_unlock: > 0 });
        if (next is not null && (comesFromBattle || !isSpecialOpen))
            return next.stage_no;
        if (isSpecialOpen)
            return last - special;
        if (!comesFromBattle)
            return last;

        int position = Array.FindLastIndex(Bosses, boss => boss.stage_id == playedStageId);
        if (position < 0)
            return played - 1;
        return Bosses[position].is_special == 1 ? last : last - position;
    }
}
