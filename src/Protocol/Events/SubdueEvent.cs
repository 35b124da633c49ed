namespace VEM.Network.Domain;

public class SubdueEventRequest
    : QuestIdRequest,
        IRequest<EventQuestMissionListRepository>,
        IRequest<SoloRaidEventTopRepository>,
        IRequest<SubdueEventTopRepository>;

public class SubdueEventTopRepository : IResult
{
    public SubdueEventTopEntity result = new();
}

public class SubdueEventTopEntity : ShopEventTopEntity
{
    /// <summary>The event's coin.</summary>
    public CostItemDataEntity exchange_item_data = new();

    /// <summary>The next stage; negative if there is none.</summary>
    public int challenge_stage_id;
    public SubdueEventStageListEntity[] stage_list = [];
    public EventRewardEntity[] subjugation_reward_list = [];

    /// <summary>The reward steps that were reached since the last visit.</summary>
    public int[] get_reward_achieved_ids = [];

    /// <summary>The number of bosses that the player has beaten; -1 if the event doesn't count them.</summary>
    public int subjugation_count;

    /// <summary>The number of bosses that all players have beaten together.</summary>
    public int all_subjugation_count;
    public string all_subjugation_stamp = "";
    public int is_unlock_damage_challenge_stage;
    public string unlock_condition_damage_challenge_stage = "";
    public SubdueEventDamageChallengeStageListEntity[] damage_challenge_stage_data = [];
    public EnchantRewardListEntity[] damage_challenge_stage_reward_list = [];
    public int is_first_view_damage_challenge_stage;
}

public class SubdueEventStageListEntity
{
    public EventEnemyDataEntity enemy_data = new();
    public EventStageDataEntity stage_data = new();
}

public class SubdueEventDamageChallengeStageListEntity
{
    public EventEnemyDataEntity enemy_data = new();
    public EventDamageChallengeStageDataEntity stage_data = new();
}

public class EventDamageChallengeStageDataEntity : EventStageDataEntity
{
    public long highest_total_damage;

    /// <summary>The time limit in counts of the battle's timeline; 0 for none.</summary>
    public int battle_ct;
    public EnchantQuestHpStepData[] hp_step_data = [];
}

public class SubdueEventStageDetailRepository : IResult
{
    public SubdueEventStageDetail result = new();
}

public class SubdueEventStageDetail : EventStageDetailEntity;
