namespace VEM.Network.Domain;

/// <summary>The ranking of a solo raid's stage, and the rewards for its ranks.</summary>
public class SoloRaidEventRankingEntity
{
    public string reward_receive_start_date = "";
    public int rank;
    public string rank_text = "";
    public SoloRaidEventRewardEntity[] rank_reward_list = [];
    public SoloRaidEventRankingRewardEntity[] reward_data = [];
}

public class SoloRaidEventRankingRewardEntity
{
    public int rank;
    public string rank_text = "";
    public SoloRaidEventRewardEntity[] reward_list = [];

    /// <summary>The scores for this rank, by round.</summary>
    public SoloRaidRoundScoreEntity[] wave_score_list = [];
}

public class SoloRaidEventRewardEntity
{
    public int reward_type;
    public int reward_id;
    public string reward_name = "";
    public int reward_count;
    public int have_count;
    public string illust_id = "";
    public int rarity;
    public int max_rarity;
    public string detail = "";
    public int attr_type;
    public int role;
    public int is_group_item;
}
