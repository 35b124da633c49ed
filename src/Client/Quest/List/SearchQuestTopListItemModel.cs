namespace VEM.Quest;

/// <summary>The row of a kind of patrol or practice, or of one of its quests.</summary>
public sealed class SearchQuestTopListItemModel(int id, SearchQuestListContentsListEntity kind) : QuestSubListItemModel(id)
{
    public int QuestType => kind.quest_type;
    public SearchQuestCountType CountType => (SearchQuestCountType)kind.play_count_type;

    /// <summary>
    /// How many runs are left today, or how many with increased rewards. <see cref="LimitCount"/> is the number at the beginning of a day.
    /// </summary>
    public int EffectiveCount => kind.effective_count;
    public int LimitCount => kind.limit_count;

    /// <summary>How many more items the player can use today to recover <see cref="EffectiveCount"/>.</summary>
    public int RecoveryCount => kind.remain_recovery_count;
    public IReadOnlyList<QuestCampaignEntity> Campaigns => kind.campaign_list;

    /// <summary>Whether the row opens the daily skip, which skips one stage of every quest in one go.</summary>
    public bool IsDailyAllSkip => kind.is_daily_quest_all_skip_contents.IsSet();
    public string DailyAllSkipText => kind.daily_quest_all_skip_status_text;
}
