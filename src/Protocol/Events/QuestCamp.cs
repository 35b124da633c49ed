namespace VEM.Network.Domain;

public class QuestCampMissionListRequest : QuestIdRequest, IRequest<EventQuestMissionListRepository>;

public class QuestCampTopRepository : IResult
{
    public QuestCampTopEntity result = new();
}

public class QuestCampTopEntity
{
    public int is_hold;

    /// <summary>300 humans, 301 angels, 302 demons, 303 all.</summary>
    public int quest_type;
    public int quest_id;
    public int shop_id;
    public int mission_batch;
    public PeriodEntity period_data = new();
    public CampCostItemDataEntity cost_item_data = new();

    /// <summary>Whether a boss is released and can be given up.</summary>
    public int retire_flg;
    public CampStageEntity[] stage_list = [];
    public EventEffectUnitEntity[] effect_unit_list = [];
    public int is_first_view;
    public int insurance_count;

    /// <summary>Below 0 if the camp has no insurance.</summary>
    public int max_insurance_count;

    /// <summary>The rewards from the insurance that are given with this answer.</summary>
    public CampInsuranceEntity get_reward_list = new();

    /// <summary>The released boss who has escaped at midnight; "" if there is none, or the player has been told.</summary>
    public string escaped_boss_name = "";
}

/// <summary>One boss.</summary>
public class CampStageEntity
{
    public int stage_id;
    public string stage_name = "";
    public int is_clear;
    public int is_unlock;
    public string unlock_condition = "";
    public int challenge_count;
    public string limit_time_text = "";
    public int boss_unit_id;
    public int boss_unit_illust_id;
    public string boss_name = "";
    public int attr_type;
    public int hp;
    public int max_hp;

    /// <summary>"" for the camp's own picture.</summary>
    public string bg_id = "";

    /// <summary>Whether it was cleared today and can be skipped.</summary>
    public int is_skip;
}

/// <summary>The item for releasing a boss, and how many the player has.</summary>
public class CampCostItemDataEntity
{
    public int item_id;
    public string illust_id = "";
    public int have_count;
    public string item_name = "";
}

public class CampInsuranceEntity : BattleEndGetRewardListEntity;
