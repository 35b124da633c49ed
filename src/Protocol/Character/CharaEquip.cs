namespace VEM.Network.Domain;

[Endpoint(ApiName.CharaChangeEquip)]
public class CharaDetailChangeEquipRequestEntity : IRequest<CharaDetailChangeEquipResultRepository>
{
    public int unit_id;

    /// <summary>Always weapon, armour and ornament, in this order.</summary>
    public ChangeEquipEntity[] change_equip_list = [];
}

public class ChangeEquipEntity
{
    public int equip_part;

    /// <summary>0 removes the equipment.</summary>
    public int u_equip_id;
}

[Endpoint(ApiName.CharaChangeEquip)]
public class CharaDetailChangeEquipResultRepository : IResult
{
    public CharaDetailChangeEquipResultEntity result = new();
}

[Endpoint(ApiName.CharaRemoveEquip)]
public class CharaDetailRemoveEquipRequestEntity : UnitIdRequest, IRequest<CharaDetailRemoveEquipResultRepository>;

[Endpoint(ApiName.CharaRemoveEquip)]
public class CharaDetailRemoveEquipResultRepository : IResult
{
    public CharaDetailRemoveEquipResultEntity result = new();
}

[Endpoint(ApiName.CharaAutoEquip)]
public class UnitAutoEquipRequestEntity : IRequest<UnitAutoEquipRepository>
{
    public int unit_id;
    public int priority_type;
}

[Endpoint(ApiName.CharaAutoEquip)]
public class UnitAutoEquipRepository : IResult
{
    public UnitAutoEquipEntity result = new();
}

/// <summary>What the character wears after the change.</summary>
public abstract class CharaDetailEquipResultEntity
{
    public EquipListEntity[] equip_data = [];
}

public class CharaDetailChangeEquipResultEntity : CharaDetailEquipResultEntity;

public class CharaDetailRemoveEquipResultEntity : CharaDetailEquipResultEntity;

public class UnitAutoEquipEntity : CharaDetailEquipResultEntity;
