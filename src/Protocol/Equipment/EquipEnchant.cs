namespace VEM.Network.Domain;

[Endpoint(ApiName.EquipEnchantData)]
public class EquipEnchantDataRequest : EquipIdRequest, IRequest<EquipEnchantDataRepository>;

[Endpoint(ApiName.EquipEnchantData)]
public class EquipEnchantDataRepository : IResult
{
    public EquipEnchantDataResultEntity result = new();
}

public class EquipEnchantDataResultEntity
{
    public EquipEnchantFrameEntity[] enchant_frame_list = [];
    public EnchantFrameSkillEffectEntity[] lottery_skill_enchant_list = [];

    /// <summary>What one draw costs, by kind of cost.</summary>
    public EquipEnchantCostMaterialEntity[] cost_mtrl_list = [];

    /// <summary>Above 0 while a drawn result waits to be kept or dropped.</summary>
    public int have_temp_data;
}

/// <summary>The enchantments that a draw can put into one frame.</summary>
public class EnchantFrameSkillEffectEntity
{
    public int frame_no;
    public EquipEnchantSkillEffectEntity[] skill_enchant_list = [];
}

public class EquipEnchantCostMaterialEntity
{
    public int cost_type;
    public EquipEnchantMaterialEntity mtrl_data = new();
    public EquipEnchantMaterialEntity currency_data = new();
}

public class EquipEnchantMaterialEntity : MaterialEntity
{
    public int cost_count;
}

[Endpoint(ApiName.EquipEnchantExec)]
public class EquipEnchantExecRequest : IRequest<EquipEnchantExecRepository>
{
    public int u_equip_id;
    public int[] frame_no_list = [];
    public EquipEnchantCostEntity mtrl_data = new();

    /// <summary>1 draws new values and keeps the kinds of enchantment.</summary>
    public int lottery_only_value_flag;
}

public class EquipEnchantCostEntity
{
    public EquipUseMtrlListEntity[] item_list = [];
}

[Endpoint(ApiName.EquipEnchantExec)]
public class EquipEnchantExecRepository : IResult
{
    public EquipEnchantExecResultEntity result = new();
}

public class EquipEnchantExecResultEntity
{
    /// <summary>The frames before the draw.</summary>
    public EquipEnchantFrameEntity[] enchant_frame_list = [];

    /// <summary>The drawn frames, which wait to be kept or dropped.</summary>
    public EquipEnchantFrameEntity[] lottery_enchant_frame_list = [];

    /// <summary>Above 0: the player is asked a second time.</summary>
    public int confirm_popup_flag;
    public string reset_date = "";
}

/// <summary>Asks for the drawn result that still waits.</summary>
[Endpoint(ApiName.EquipEnchantRecovery)]
public class EquipEnchantRecoveryRequest : EquipIdRequest, IRequest<EquipEnchantRecoveryRepository>;

[Endpoint(ApiName.EquipEnchantRecovery)]
public class EquipEnchantRecoveryRepository : IResult
{
    public EquipEnchantExecResultEntity result = new();
}

/// <summary>Keeps the drawn result.</summary>
[Endpoint(ApiName.EquipEnchantFix)]
public class EquipEnchantFixRequest : EquipIdRequest, IRequest<EquipEnchantFixRepository>;

[Endpoint(ApiName.EquipEnchantFix)]
public class EquipEnchantFixRepository : EmptyRepository;

/// <summary>Drops the drawn result.</summary>
[Endpoint(ApiName.EquipEnchantDelete)]
public class EquipEnchantDeleteRequest : EquipIdRequest, IRequest<EquipEnchantDeleteRepository>;

[Endpoint(ApiName.EquipEnchantDelete)]
public class EquipEnchantDeleteRepository : EmptyRepository;
