namespace VEM.Quest;

/// <summary>The row of a kind of patrol or practice, or of one of its quests.</summary>
public sealed class SearchQuestTopListItemModel(int id, SearchQuestListContentsListEntity kind) : QuestSubListItemModel(id)
{
    public int QuestType => kind.quest_type;
    public SearchQuestCountType CountType => (SearchQuestCountType)kind.play_count_type;

    /// <summary>What is left of the daily count. <see cref="LimitCount"/> is the full count.</summary>
    public int EffectiveCount => kind.effective_count;
    public int LimitCount => kind.limit_count;

    /// <summary>How many more items can be used today to recover the count.</summary>
    public int RecoveryCount => kind.remain_recovery_count;
    public IReadOnlyList<QuestCampaignEntity> Campaigns => kind.campaign_list;

    /// <summary>Whether the row opens the daily skip, which skips one stage of each quest at once.</summary>
    public bool IsDailyAllSkip => kind.is_daily_quest_all_skip_contents > 0;
    public string DailyAllSkipText => kind.daily_quest_all_skip_status_text;
}
