namespace VEM.Network.Domain;

public class ExSkillStrengthenDataRequestEntity : UnitIdRequest, IRequest<ExSkillStrengthenDataResultRepository>;

public class ExSkillStrengthenDataResultRepository : IResult
{
    public ExSkillStrengthenDataResultEntity result = new();
}

public class ExSkillStrengthenDataResultEntity
{
    public int move_type;
    public int move_value;

    /// <summary>0 while the quest that yields the materials is locked.</summary>
    public int is_release_contents;
    public string contents_unlock_condition_text = "";
    public ExSkillDataListEntity[] skill_data_list = [];
}

/// <summary>The current state of an EX skill, and its further levels.</summary>
public class ExSkillDataListEntity
{
    public int ex_skill_id;
    public string ex_skill_name = "";
    public string detail = "";
    public int icon_id;
    public int cost_ex_gauge;
    public int ex_skill_lv;
    public int ex_skill_max_lv;
    public int is_unlock;
    public string specific_skill_name = "";
    public string specific_skill_detail = "";
    public int specific_skill_cost_ex_gauge;

    /// <summary>The next levels, in ascending order.</summary>
    public ExSkillLvListEntity[] ex_skill_lv_list = [];

    /// <summary>All items that these levels cost.</summary>
    public ExSkillMtrlListEntity[] mtrl_list = [];
}

/// <summary>One of the skill's further levels, and the price of this step alone.</summary>
public class ExSkillLvListEntity
{
    public int ex_skill_lv;
    public string ex_skill_name = "";
    public string detail = "";
    public int icon_id;
    public int cost_ex_gauge;
    public string specific_skill_name = "";
    public string specific_skill_detail = "";
    public int specific_skill_cost_ex_gauge;
    public ExSkillCostItemListEntity[] cost_item_list = [];
}

public class ExSkillCostItemListEntity : GrowthCostItemEntity;

public class ExSkillMtrlListEntity : MaterialEntity;

public class ExSkillStrengthenExecRequestEntity : IRequest<ExSkillStrengthenExecResultRepository>
{
    public int unit_id;
    public ExSkillStrengthenRequestEntity[] exec_strengthen_list = [];
}

/// <summary>How many levels to raise one skill.</summary>
public class ExSkillStrengthenRequestEntity
{
    public int ex_skill_id;
    public int exec_count;
}

public class ExSkillStrengthenExecResultRepository : IResult
{
    public ExSkillStrengthenExecResultEntity result = new();
}

public class ExSkillStrengthenExecResultEntity
{
    public ExSkillDataListEntity[] skill_data_list = [];
    public ExExecDataEntity exec_data = new();
    public RewriteUnitData rewrite_unit_data = new();
}

public class ExExecDataEntity
{
    public ExSkillData before_skill_data = new();
    public ExSkillData after_skill_data = new();
}

/// <summary>The character's skill entries to replace.</summary>
public class RewriteUnitData
{
    public ExSkillData[] skill_data = [];
}

/// <summary>A skill entry of a character, without its awakened form.</summary>
public class ExSkillData
{
    public int skill_data_type;
    public int skill_id;
    public string skill_name = "";
    public string skill_detail = "";
    public int icon_id;
    public int lv;
    public int max_lv;
    public int cost_ex_gauge;
    public int is_unlock;
    public string unlock_condition = "";
}
