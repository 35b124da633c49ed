namespace VEM.Network.Domain;

/// <summary>The rewards and the requirements of a stage. Events add their own fields.</summary>
public class QuestStageDetailResultEntity
{
    public int stage_id;
    public string stage_name = "";
    public int highest_rank;
    public QusetStageDetailRankConditionEntity[] stage_rank_condition_list = [];
    public QuestStageDetailRewardListEntity reward_list = new();
    public int[] hint_attr_type = [];
    public int hint_power;
    public int cost_stamina;
    public int is_skip;
    public UnlockCostItemEntity cost_item_data = new();

    /// <summary>Null if the stage can't be skipped with tickets.</summary>
    public QuestStageDetailSkipDataEntity? skip_data;
    public int unlock_skip;
    public QuestStageEnemyEntity[] enemy_list = [];
    public string lock_skip_popup_text = "";
}

public class QusetStageDetailRankConditionEntity
{
    /// <summary>Above 100 for the ranks of a tower.</summary>
    public int rank;
    public int condition_type;
    public int condition_value_1;
    public int condition_value_2;
    public string detail = "";
}

public class QuestStageDetailSkipDataEntity
{
    public string item_illust_id = "";
    public int cost_count;
    public int have_count;

    /// <summary>The maximum number of runs in one skip.</summary>
    public int skip_limit;
}
