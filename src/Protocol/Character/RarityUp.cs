namespace VEM.Network.Domain;

public class RarityUpDataRequestEntity : UnitIdRequest, IRequest<RarityUpDataResultRepository>;

public class RarityUpDataResultRepository : IResult
{
    public RarityUpDataResultEntity result = new();
}

/// <summary>The result of a limit break: a higher rarity or, at the highest one, a core level.</summary>
public class RarityUpDataResultEntity
{
    public int rarity;
    public int max_rarity;
    public int core_lv;
    public int max_core_lv;

    /// <summary>Index of the next step in every <see cref="UniqueSkillDataEntity.skill_lv_list"/>.</summary>
    public int unique_skill_lv;
    public int max_unique_skill_lv;
    public int hp;
    public int hp_love_bonus;
    public int attack;
    public int attack_love_bonus;
    public int critical;
    public int critical_love_bonus;
    public int init_ex_gauge;
    public int max_ex_gauge;
    public int min_wt;
    public int max_wt;
    public int ex_gauge_rate;

    /// <summary>The exchange shop that offers the material.</summary>
    public int shop_id;
    public string dialogue = "";
    public int cut_in_pattern;

    /// <summary>The last one contains the price of the core levels.</summary>
    public UniqueSkillDataEntity[] unique_skill_data_list = [];
    public RaritySkillEntity[] skill_data = [];

    /// <summary>The next rarities, in ascending order.</summary>
    public RarityListEntity[] rarity_list = [];
    public RarityUpMtrlEntity[] mtrl_list = [];
}

/// <summary>One rarity: what it adds, and the gauge and wait values from then on.</summary>
public class RarityListEntity
{
    public int rarity;
    public int diff_hp;
    public int diff_attack;
    public int diff_critical;
    public int init_ex_gauge;
    public int max_ex_gauge;
    public int min_wt;
    public int max_wt;
    public int ex_gauge_rate;
    public RarityUpCostItemEntity[] cost_item_list = [];
}

public class UniqueSkillDataEntity
{
    public int skill_id;
    public int unlock_rarity;
    public string lock_text = "";
    public UniqueSkillLvEntity[] skill_lv_list = [];
}

public class UniqueSkillLvEntity
{
    public int lv;
    public string skill_name = "";
    public string detail = "";
    public RarityUpCostItemEntity[] cost_item_list = [];
}

/// <summary>The EX skill that a rarity unlocks.</summary>
public class RaritySkillEntity
{
    public int skill_data_type;
    public int skill_id;
    public string skill_name = "";
    public int icon_id;
    public int unlock_rarity;
    public string lock_text = "";
}

public class RarityUpCostItemEntity : GrowthCostItemEntity;

public class RarityUpMtrlEntity : MaterialEntity;

public class RarityUpExecRequestEntity : IRequest<RarityUpExecResultRepository>
{
    public int unit_id;
    public int exec_count;
}

public class RarityUpExecResultRepository : IResult
{
    public RarityUpExecResultEntity result = new();
}

/// <summary>The values after the limit break.</summary>
public class RarityUpExecResultEntity : RarityUpDataResultEntity
{
    public RarityUpRewriteUnitData rewrite_unit_data = new();
}

public class RarityUpRewriteUnitData
{
    public int rarity;
    public int max_rarity;
    public int power;
    public int team_hp;
    public RarityUpStatusData status_data = new();
    public RarityUpSkillData skill_data = new();
}

/// <summary>Two blocks that the server always sends empty.</summary>
public class RarityUpStatusData
{
    public RarityUpBaseData _data = new();
    public RarityUpAddLoveLv _love = new();
}

public class RarityUpBaseData;

public class RarityUpAddLoveLv;

public class RarityUpSkillData
{
    public int skill_id;
    public int skill_lv;
}
