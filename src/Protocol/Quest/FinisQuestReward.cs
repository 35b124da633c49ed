namespace VEM.Network.Domain;

/// <summary>The reward of one rank on a floor.</summary>
public class FinisQuestStageRewardListEntity : RewardDetailEntity
{
    public int condition_rank;
    public int condition_score;
    public int is_receive;
}

/// <summary>A series of rewards for the progress in a tower.</summary>
public class FinisQuestStageRewardAchievedEntity
{
    /// <summary>1 is the total score.</summary>
    public int achieved_reward_type;
    public int achieved_value;
    public int achieved_max_value;

    /// <summary>The steps, in ascending order of <see cref="FinisQuestStageAchievedListEntity.need_value"/>.</summary>
    public FinisQuestStageAchievedListEntity[] achieved_list = [];
}

public class FinisQuestStageAchievedListEntity : RewardDetailEntity
{
    public int achieved_id;
    public int need_value;
    public int is_get;
}

/// <summary>The next step, and the points that are still missing.</summary>
public class FinisQuestStageNextRewardEntity
{
    public int reward_type;
    public int reward_id;
    public int reward_count;
    public int remain_value;
}
