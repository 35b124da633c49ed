/*
 * Shows and then performs the awakening of one piece. The first request takes a u_equip_id and
 * returns the resulting frames, the items it costs and whether the materials can be earned yet.
 * The second sends a u_equip_id with the materials to use, and returns what changed on the piece.
 */
namespace VEM.Network.Domain;

public class EquipAwakeDataRequest : EquipIdRequest, IRequest<EquipAwakeDataRepository>;

public class EquipAwakeDataRepository : IResult
{
    public EquipAwakeDataResultEntity result = new();
}

public class EquipAwakeDataResultEntity
{
    public EquipAwakeEntity equip_awake_data = new();

    /// <summary>0 while the quest that yields the materials is locked for the player.</summary>
    public int is_release_contents;
    public string contents_unlock_condition_text = "";
    public MaterialEntity[] mtrl_list = [];
}

/// <summary>The result and the price of awakening.</summary>
public class EquipAwakeEntity
{
    public EquipEnchantFrameEntity[] enchant_frame_list = [];
    public EquipAwakeCostItemEntity[] awake_release_item_list = [];
}

public class EquipAwakeCostItemEntity
{
    public int awake_release_item_id;
    public int awake_release_item_count;
}

public class EquipAwakeExecRequest : IRequest<EquipAwakeExecRepository>
{
    public int u_equip_id;
    public EquipAwakeCostEntity mtrl_data = new();
}

/// <summary>
/// Adds no fields, so a field added to EquipUseMtrlEntity would be sent here too.
/// </summary>
public class EquipAwakeCostEntity : EquipUseMtrlEntity;

public class EquipAwakeExecRepository : IResult
{
    public EquipAwakeExecResultEntity result = new();
}

public class EquipAwakeExecResultEntity
{
    /// <summary>
    /// An array here, but a single record in the answer to EquipAwakeDataRequest. The reader throws
    /// if the JSON has the other form.
    /// </summary>
    public EquipAwakeEntity[] equip_awake_data = [];
    public RewriteEquipAwakeEntity rewrite_equip_data = new();
}

/// <summary>What changes on the piece.</summary>
public class RewriteEquipAwakeEntity
{
    public EquipEnchantFrameEntity[] enchant_frame_list = [];
    public EnchantFrameSkillEffectEntity[] lottery_skill_enchant_list = [];
    public int lock_flg;
}
