/*
 * Carries two exchanges for levelling a piece of equipment. The first returns what a preview
 * needs: the level table, the materials and the currency cost. The second sends the piece's id
 * with the chosen materials and returns the piece's new values.
 */
namespace VEM.Network.Domain;

public class EquipStrengthenDataRequest : EquipIdRequest, IRequest<EquipStrengthenDataRepository>;

public class EquipStrengthenDataRepository : IResult
{
    public EquipStrengthenDataResultEntity result = new();
}

public class EquipStrengthenDataResultEntity
{
    /// <summary>One row for each level, lowest first.</summary>
    public EquipLevelListEntity[] lv_list = [];
    public MaterialEntity[] mtrl_list = [];
    /// <summary>
    /// Charged for each point of experience and not for each material: at 3, adding 200 experience
    /// costs 600.
    /// </summary>
    public int cost_currency_per_exp;
}

public class EquipLevelListEntity
{
    public int lv;
    public int start_total_exp;
    public int next_lv_exp;
    public EquipDiffParameterListEntity[] diff_parameter_list = [];
}

/// <summary>How much a parameter rises.</summary>
public class EquipDiffParameterListEntity
{
    public int parameter_type;
    public int diff_parameter_value;
}

public class EquipStrengthenExecRequest : IRequest<EquipStrengthenExecRepository>
{
    public int u_equip_id;
    public EquipUseMtrlListEntity[] mtrl_list = [];
}

public class EquipStrengthenExecRepository : IResult
{
    public EquipStrengthenExecResultEntity result = new();
}

public class EquipStrengthenExecResultEntity
{
    public RewriteEquipDataEntity rewrite_equip_data = new();
}

/// <summary>What changes on the piece.</summary>
public class RewriteEquipDataEntity
{
    public int lv;
    public int current_exp;
    public int max_exp;
    public int is_equip_awake;
    public int equip_awake_flag;
    public int can_equip_awake;
    public EquipParameterListEntity[] parameter_list = [];
    /// <summary>
    /// Has the same type as the answer to a sale, because a change of level can also change what
    /// the piece sells for.
    /// </summary>
    public EquipSellResultEntity sell_data = new();
}
