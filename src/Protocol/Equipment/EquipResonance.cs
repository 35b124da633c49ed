/*
 * Shows and then performs the resonance of one piece. The first answer has an entry for each step,
 * with the piece's state after it and its price, and a list of materials. The second request sends
 * the piece and the materials, with no field for a number of steps. Its answer returns the new
 * values of the piece.
 */
namespace VEM.Network.Domain;

public class EquipResonanceDataRequest : EquipIdRequest, IRequest<EquipResonanceDataRepository>;

public class EquipResonanceDataRepository : IResult
{
    public EquipResonanceDataResultEntity result = new();
}

public class EquipResonanceDataResultEntity
{
    public EquipResonanceEntity[] equip_resonance_list = [];
    public MaterialEntity[] mtrl_list = [];
}

/// <summary>The piece after one resonance, and the price of that step.</summary>
public class EquipResonanceEntity
{
    public int resonance_count;
    public int max_lv;
    public EquipSkillDataEntity skill_data = new();

    /// <summary>A single record, despite its name.</summary>
    public EquipResonanceCostMtrlEntity cost_mtrl_list = new();
    public EquipEnchantFrameEntity[] enchant_frame_list = [];
}

public class EquipResonanceCostMtrlEntity
{
    /// <summary>The item that can replace a copy of the piece.</summary>
    public int equip_replacement_item_id;
    public int equip_count;
    public int resonance_release_item_id;
    public int resonance_release_item_count;
}

public class EquipResonanceExecRequest : IRequest<EquipResonanceExecRepository>
{
    public int u_equip_id;
    public EquipResonanceCostEntity mtrl_data = new();
}

public class EquipResonanceCostEntity : EquipUseMtrlEntity;

public class EquipResonanceExecRepository : IResult
{
    public EquipResonanceExecResultEntity result = new();
}

public class EquipResonanceExecResultEntity
{
    public RewriteEquipResonanceEntity rewrite_equip_data = new();
}

/// <summary>What changes on the piece.</summary>
public class RewriteEquipResonanceEntity
{
    public int resonance_count;
    public int max_lv;
    public int current_exp;
    public int max_exp;
    public EquipSkillDataEntity skill_data = new();
    public EquipEnchantFrameEntity[] enchant_frame_list = [];
    /// <summary>
    /// Awakening calls the same kind of list lottery_skill_enchant_list. The field name is the JSON
    /// key, so renaming this one to match would make the reader skip the key and leave the array
    /// empty.
    /// </summary>
    public EnchantFrameSkillEffectEntity[] lottery_enchant_skill_list = [];
}
