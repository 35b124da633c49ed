namespace VEM.Network.Domain;

public class SoloRaidStageDetailRequestEntity : IRequest<SoloRaidStageDetailRepository>
{
    public long stage_id;
    public int is_challenge;

    /// <summary>The round of a practice battle; 0 for a real one.</summary>
    public int wave;
}

public class SoloRaidStageDetailRepository : IResult
{
    public SoloRaidStageDetailResultEntity result = new();
}

public class SoloRaidStageDetailResultEntity : QuestStageDetailResultEntity
{
    public int max_wave_count;

    /// <summary>The next round to fight.</summary>
    public int wave_count;
    public int max_enemy_hp;
    public int enemy_hp;
    public int max_challenge_count;
    public int challenge_count;

    /// <summary>The maximum number of clears in one skip.</summary>
    public int daily_clearable_count;
    public int is_unlock;
    public SoloRaidStageCostItemEntity unlock_item_data = new();
    public int highest_score;

    /// <summary>The scores of the current run; <see cref="wave_high_score_list"/>: the best score of each round.</summary>
    public SoloRaidRoundScoreEntity[] wave_score_list = [];
    public SoloRaidRoundScoreEntity[] wave_high_score_list = [];
}

public class SoloRaidStageCostItemEntity : CampCostItemDataEntity;
