namespace VEM.Network.Domain;

/// <summary>The results of a battle, for the result screens.</summary>
public class BattleEndBattleResultDataEntity
{
    public BattleEndUnitDatumListEntity[] unit_data = [];
    public BattleEndBattleResultDataUserDataEntity user_data = new();
    public int is_unlock_main_adv;
    public int is_unlock_adv;
    public string stage_name = "";
    public int stage_rank;
    public BattleEndMaxStageRankConditionListEntity[] max_stage_rank_condition_list = [];
    public int stage_score;
    public int highest_score;
    public int is_highest_score;
    public BattleEndScoreDetailEntity[] score_detail = [];
    public BattleEndScoreDetailEntity[] high_score_detail = [];
    public BattleEndWaveScoreList[] wave_score_list = [];
    public BattleEndWaveScoreList[] wave_high_score_list = [];
    public BattleEndGetRewardListEntity get_reward_list = new();

    /// <summary>Some rewards had no room, and were sent to the present box.</summary>
    public int have_count_over;
    public BattleEndRetryDataEntity retry_data = new();
    public int remain_challenge_count;

    /// <summary>What a lost battle has left of a boss who keeps its wounds for the next one; 0 otherwise.</summary>
    public long remain_boss_hp;

    /// <summary>Filled after a theme event's battle.</summary>
    public BattleEndThemeEventData? theme_event_data;
    public string before_ranking = "";
    public string after_ranking = "";

    /// <summary>Filled after a solo raid's battle, as is <see cref="my_ranking"/>.</summary>
    public SoloRaidEventRankingEntity? ranking_data;
    public SoloRaidRankingEntity? my_ranking;
    public int is_highest_total_damage;
    public long total_damage;
    public int is_highest_hp_step;
    public BattleEndHpStepData[] hp_step_data = [];
    public string reset_date = "";
}

public class BattleEndMaxStageRankConditionListEntity
{
    public string detail = "";
    public int is_clear;
}

public class BattleEndHpStepData : EnchantQuestHpStepData;
