namespace VEM.Network.Domain;

public class LoveLvUpDataRequestEntity : UnitIdRequest, IRequest<LoveLvUpDataResultRepository>;

public class LoveLvUpDataResultRepository : IResult
{
    public LoveLvUpDataResultEntity result = new();
}

public class LoveLvUpDataResultEntity
{
    public int love_lv;
    public int max_love_lv;
    public int total_love_exp;
    public int current_love_exp;
    public int max_love_exp;
    public int base_hp;
    public int base_attack;
    public int ability_hp_bonus;
    public int ability_attack_bonus;

    /// <summary>One row for each level from 0 on, so that row k is level k.</summary>
    public LoveLvListEntity[] love_lv_list = [];

    /// <summary>The three materials, in the order of their slots.</summary>
    public LoveLvMtrlListEntity[] mtrl_list = [];
}

public class LoveLvListEntity
{
    public int love_lv;
    public int start_total_love_exp;
    public int next_lv_love_exp;
    public LoveLvStatusEntity status = new();
    public LoveLvUnlockVoiceListEntity[] unlock_voice_list = [];
    public LoveLvUnlockAdvListEntity[] unlock_adv_list = [];
}

/// <summary>What the level adds: HP and attack in percent of the base values, critical in hundredths of a percent.</summary>
public class LoveLvStatusEntity
{
    public int hp_bonus_rate;
    public int attack_bonus_rate;
    public int critical_bonus_rate;
}

public class LoveLvUnlockVoiceListEntity
{
    public string voice_id = "";
    public string voice_name = "";
}

public class LoveLvUnlockAdvListEntity
{
    public int adv_id;
    public string adv_name = "";
}

public class LoveLvMtrlListEntity : MaterialEntity;

public class LoveLvUpExecRequestEntity : IRequest<LoveLvUpExecResultRepository>
{
    public int unit_id;
    public LoveLvUpUseMtrlEntity[] mtrl_list = [];
}

public class LoveLvUpUseMtrlEntity : GrowthUseItemEntity;

public class LoveLvUpExecResultRepository : IResult
{
    public LoveLvUpExecResultEntity result = new();
}

public class LoveLvUpExecResultEntity
{
    public int love_lv;
    public int max_love_lv;
    public int total_love_exp;
    public int current_love_exp;
    public int max_love_exp;
    public LoveLvListEntity[] love_lv_list = [];
    public LoveLvMtrlListEntity[] mtrl_list = [];
    public LoveLvRewriteEntity rewrite_unit_data = new();
}

/// <summary>What changes on the character.</summary>
public class LoveLvRewriteEntity
{
    public int love_lv;
    public int max_love_lv;
    public int total_love_exp;
    public int current_love_exp;
    public int max_love_exp;
    public LoveLvUpStatsEntity status_data = new();
}

/// <summary>The love bonus in points, critical in hundredths of a percent.</summary>
public class LoveLvUpStatsEntity
{
    public int hp;
    public int attack;
    public int critical;
}
