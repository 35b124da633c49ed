/*
 * Shows and then performs a limit break of one piece. The first answer lists the next steps, each
 * with its price and the resulting level cap and skill. The request to perform it sends the piece
 * and the materials, and its answer returns the new values.
 */
namespace VEM.Network.Domain;

public class EquipBreakLimitDataRequest : EquipIdRequest, IRequest<EquipBreakLimitDataRepository>;

public class EquipBreakLimitDataRepository : IResult
{
    public EquipBreakLimitDataResultEntity result = new();
}

public class EquipBreakLimitDataResultEntity
{
    /// <summary>The next steps, in ascending order.</summary>
    public LimitBreakListEntity[] limit_break_list = [];

    /// <summary>Items that can replace a copy of the piece.</summary>
    public MaterialEntity[] mtrl_list = [];
}

public class LimitBreakListEntity
{
    public int limit_break_count;
    public int max_lv;
    public int cost_mtrl_count;
    public int cost_currency;
    public EquipSkillDataEntity skill_data = new();
}

public class EquipBreakLimitExecRequest : IRequest<EquipBreakLimitExecRepository>
{
    public int u_equip_id;
    public EquipLimitBreakMtrlData mtrl_data = new();
}

/// <summary>
/// Has no fields of its own: what is sent as mtrl_data is defined by EquipUseMtrlEntity, which
/// awakening and resonance share.
/// </summary>
public class EquipLimitBreakMtrlData : EquipUseMtrlEntity;

public class EquipBreakLimitExecRepository : IResult
{
    public EquipBreakLimitExecResultEntity result = new();
}

public class EquipBreakLimitExecResultEntity
{
    public RewardEquipBreakLimitData rewrite_equip_data = new();
}

/// <summary>What changes on the piece.</summary>
public class RewardEquipBreakLimitData
{
    /// <summary>
    /// Covers only part of a piece: its kind, rarity and total_exp are not returned, so an
    /// EquipListEntity has to be updated field by field, not replaced.
    /// </summary>
    public int limit_break_count;
    public int max_lv;
    public int current_exp;
    public int max_exp;
    public EquipSkillDataEntity skill_data = new();
    public EquipSellData sell_data = new();
    public int equip_awake_flag;
}
