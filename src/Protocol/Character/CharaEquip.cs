/*
 * Defines three exchanges that alter a character's equipment: setting chosen pieces, removing
 * them, and letting the receiver choose. Each request names its answer type through IRequest, and
 * each answer wraps its data in result. The three result types share one base class, so equip_data
 * can be handled by the same code after any of them.
 */
namespace VEM.Network.Domain;

public class CharaDetailChangeEquipRequestEntity : IRequest<CharaDetailChangeEquipResultRepository>
{
    public int unit_id;

    /// <summary>Always weapon, armour and ornament, in this order.</summary>
    public ChangeEquipEntity[] change_equip_list = [];
}

/// <summary>
/// An entry left at its default u_equip_id of 0 empties that slot. To change only the weapon, the
/// armour and ornament entries must therefore repeat the ids already worn.
/// </summary>
public class ChangeEquipEntity
{
    public int equip_part;

    /// <summary>0 removes the equipment.</summary>
    public int u_equip_id;
}

public class CharaDetailChangeEquipResultRepository : IResult
{
    public CharaDetailChangeEquipResultEntity result = new();
}

public class CharaDetailRemoveEquipRequestEntity : UnitIdRequest, IRequest<CharaDetailRemoveEquipResultRepository>;

public class CharaDetailRemoveEquipResultRepository : IResult
{
    public CharaDetailRemoveEquipResultEntity result = new();
}

public class UnitAutoEquipRequestEntity : IRequest<UnitAutoEquipRepository>
{
    public int unit_id;
    public int priority_type;
}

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
