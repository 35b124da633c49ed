namespace VEM.Network.Domain;

/// <summary>Requests the patrols or the practice quests.</summary>
public class SearchQuestListRepository : IResult
{
    public SearchQuestListResultEntity result = new();
}

public class SearchQuestListResultEntity
{
    public SearchQuestListContentsListEntity[] contents_list = [];
}

/// <summary>One type of patrol or practice, with its daily limit.</summary>
public class SearchQuestListContentsListEntity
{
    public int quest_type;
    public int is_unlock;
    public string unlock_condition = "";

    /// <summary>What is limited: 1 challenges, 2 runs with higher rewards.</summary>
    public int play_count_type;
    public int effective_count;
    public int limit_count;

    /// <summary>How many more recovery items can be used today.</summary>
    public int remain_recovery_count;
    public int is_daily_quest_all_skip_contents;
    public string daily_quest_all_skip_status_text = "";
    public RecoveryDataEntity recovery_data = new();
    public QuestCampaignEntity[] campaign_list = [];
    public QuestListEntity[] quest_list = [];
}

/// <summary>The item that restores the count.</summary>
public class RecoveryDataEntity
{
    public int item_id;
    public string name = "";
    public int rarity;
    public int have_count;
    public string illust_id = "";
    public string detail = "";

    /// <summary>How much one item restores.</summary>
    public int recovery_effective_count;
}
