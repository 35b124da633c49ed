namespace VEM.Network.Domain;

public class LvLimitDataRequestEntity : UnitIdRequest, IRequest<LvLimitDataResultRepository>;

public class LvLimitDataResultRepository : IResult
{
    public LvLimitDataResultEntity result = new();
}

public class LvLimitDataResultEntity
{
    /// <summary>The number of limit releases so far.</summary>
    public int lv_limit_count;
    public int max_lv;
    public int move_type;
    public int move_value;

    /// <summary>0 while the quest that yields the materials is locked.</summary>
    public int is_release_contents;
    public string contents_unlock_condition_text = "";

    /// <summary>The next releases, in ascending order.</summary>
    public LvLimitDataListEntity[] lv_limit_list = [];
    public LvLimitMtrlListEntity[] mtrl_list = [];
}

/// <summary>One release: the count and the maximum level that it reaches, and its cost.</summary>
public class LvLimitDataListEntity
{
    public int lv_limit_count;
    public int max_lv;
    public LvLimitCostItemListEntity[] cost_item_list = [];
}

public class LvLimitCostItemListEntity : GrowthCostItemEntity;

public class LvLimitMtrlListEntity : MaterialEntity;

public class LevelLimitExecRequestEntity : IRequest<LevelLimitExecResultRepository>
{
    public int unit_id;
    public int exec_count;
}

public class LevelLimitExecResultRepository : IResult
{
    public LevelLimitExecResultEntity result = new();
}

public class LevelLimitExecResultEntity
{
    public int lv_limit_count;
    public int max_lv;
    public LvLimitDataListEntity[] lv_limit_list = [];
    public LvLimitMtrlListEntity[] mtrl_list = [];
    public LevelLimitRewriteUnitData rewrite_unit_data = new();
}

public class LevelLimitRewriteUnitData
{
    public int lv_limit_count;
    public int max_lv;
}
