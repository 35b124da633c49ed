/*
 * Describes one stage of a solo raid for the stage_list of the event's top screen. The entry joins
 * the stage's state, its boss, its enemies, the rewards for clearing it and its ranking. The round
 * number links these parts: wave_count in stage_data says which round is current, and each entry
 * of total_enemy_list names the round it belongs to.
 */
namespace VEM.Network.Domain;

public class SoloRaidEventStageListEntity
{
    public SoloRaidEventStageEntity stage_data = new();
    public EventEnemyDataEntity enemy_data = new();

    /// <summary>The enemies of every round.</summary>
    public SoloRaidEventTotalEnemyEntity[] total_enemy_list = [];
    public SoloRaidEventClearRewardListEntity reward_list = new();
    public SoloRaidEventRankingEntity ranking_data = new();
    public SoloRaidRoundScoreEntity[] wave_score_list = [];
    public SoloRaidRankingEntity my_ranking = new();
}

public class SoloRaidEventStageEntity : EventStageDataEntity
{
    public string stage_name = "";

    /// <summary>The current round of the boss.</summary>
    public int wave_count;
    public int max_wave_count;

    /// <summary>Whether it is the scored stage after the normal ones.</summary>
    public int is_challenge_stage;
    public int max_challenge_count;
    /// <summary>
    /// Belongs to this stage alone. The event's top entity has fields of the same names for the
    /// normal stages together, so the two pairs must not be mixed up.
    /// </summary>
    public int challenge_count;
    public int is_unlock;
    public string unlock_condition = "";
    public int is_first_view;
    public int is_wave_first_view;
    public int is_clear;
    public int is_skip;
    public int unlock_skip;
    public string lock_skip_popup_text = "";
}

public class SoloRaidEventTotalEnemyEntity
{
    /// <summary>
    /// The round of these enemies. Compare it with wave_count of the stage to find the current
    /// ones, rather than relying on the index.
    /// </summary>
    public int wave_count;
    public QuestStageEnemyEntity[] enemy_list = [];
}

public class SoloRaidEventClearRewardListEntity
{
    /// <summary>Given once, for the first clear.</summary>
    public SoloRaidEventClearRewardEntity[] first_only = [];
    public SoloRaidEventClearRewardEntity[] drop = [];
}

public class SoloRaidEventClearRewardEntity
{
    public int condition_rank;
    public int reward_type;
    public int reward_id;
    public int reward_count;
    public int is_receive;
    public string name = "";
    public string detail = "";
    public int rarity;
    public int have_count;
    public string illust_id = "";
    public int attr_type;
    public int role;
    public int is_group_item;
    public int is_limited_time;

    /// <summary>Only filled for equipment.</summary>
    public SoloRaidEventEquipEntity? equip_data;
}

/// <summary>
/// Describes equipment as a reward and not a piece that the player owns: it has no u_equip_id, so
/// it can't be used for calls that need one, such as a sale.
/// </summary>
public class SoloRaidEventEquipEntity
{
    public int equip_part;
    public int equip_type;
    public int exclusive_unit_id;
    public string exclusive_unit_name = "";
    public int limit_break_count;
    public int max_limit_break_count;
    public int lv;
    public int max_lv;
    public EquipParameterListEntity[] parameter_list = [];
    /// <summary>
    /// Isn't null for a piece without an ability; skill_id and lv then stay at -1, which is what to
    /// test for.
    /// </summary>
    public EquipSkillDataEntity skill_data = new();
}
