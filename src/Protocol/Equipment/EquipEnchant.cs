namespace VEM.Network.Domain;

public class EquipEnchantDataRequest : EquipIdRequest, IRequest<EquipEnchantDataRepository>;

public class EquipEnchantDataRepository : IResult
{
    public EquipEnchantDataResultEntity result = new();
}

public class EquipEnchantDataResultEntity
{
    public EquipEnchantFrameEntity[] enchant_frame_list = [];
    public EnchantFrameSkillEffectEntity[] lottery_skill_enchant_list = [];

    /// <summary>The price of one draw, for each kind of payment.</summary>
    public EquipEnchantCostMaterialEntity[] cost_mtrl_list = [];

    /// <summary>Above 0 if there is a drawn result that has to be kept or discarded.</summary>
    public int have_temp_data;
}

/// <summary>The possible enchantments for one frame.</summary>
public class EnchantFrameSkillEffectEntity
{
    public int frame_no;
    public EquipEnchantSkillEffectEntity[] skill_enchant_list = [];
}

public class EquipEnchantCostMaterialEntity
{
    /// <summary>An <see cref="EnchantPrice"/>.</summary>
    public int cost_type;
    public EquipEnchantMaterialEntity mtrl_data = new();
    public EquipEnchantMaterialEntity currency_data = new();
}

public class EquipEnchantMaterialEntity : MaterialEntity
{
    public int cost_count;
}

public class EquipEnchantExecRequest : IRequest<EquipEnchantExecRepository>
{
    public int u_equip_id;
    public int[] frame_no_list = [];
    public EquipEnchantCostEntity mtrl_data = new();

    /// <summary>1 only draws new values and keeps the kinds of enchantments.</summary>
    public int lottery_only_value_flag;
}

public class EquipEnchantCostEntity
{
    public EquipUseMtrlListEntity[] item_list = [];
}

public class EquipEnchantExecRepository : IResult
{
    public EquipEnchantExecResultEntity result = new();
}

public class EquipEnchantExecResultEntity
{
    /// <summary>The frames before the draw.</summary>
    public EquipEnchantFrameEntity[] enchant_frame_list = [];

    /// <summary>The drawn frames, which have to be kept or discarded.</summary>
    public EquipEnchantFrameEntity[] lottery_enchant_frame_list = [];

    /// <summary>Above 0 if the player must confirm a second time.</summary>
    public int confirm_popup_flag;
    public string reset_date = "";
}

/// <summary>Requests the drawn result that has not been decided yet.</summary>
public class EquipEnchantRecoveryRequest : EquipIdRequest, IRequest<EquipEnchantRecoveryRepository>;

public class EquipEnchantRecoveryRepository : IResult
{
    public EquipEnchantExecResultEntity result = new();
}

/// <summary>Keeps the drawn result.</summary>
public class EquipEnchantFixRequest : EquipIdRequest, IRequest<EquipEnchantFixRepository>;

public class EquipEnchantFixRepository : EmptyRepository;

/// <summary>Discards the drawn result.</summary>
public class EquipEnchantDeleteRequest : EquipIdRequest, IRequest<EquipEnchantDeleteRepository>;

public class EquipEnchantDeleteRepository : EmptyRepository;
