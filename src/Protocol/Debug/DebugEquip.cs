/*
 * Carries the debug calls about equipment: two lists, by part, of every kind and of the player's
 * own pieces, and changes that answer with only a message. A kind is named by equip_id and a
 * single owned piece by u_equip_id. Adding therefore takes a kind and a count, while a level
 * change takes one piece.
 */
namespace VEM.Network.Domain;

/// <summary>Every kind of equipment, by part.</summary>
public class DebugEquipListRepository : IResult
{
    public DebugEquipListEntity result = new();
}

public class DebugEquipListEntity
{
    /// <summary>
    /// The key equip_list occurs at two depths: here it holds the parts, and within each part it
    /// holds the kinds.
    /// </summary>
    public DebugEquipEntity[] equip_list = [];
}

public class DebugEquipEntity
{
    public int equip_part;
    public int max_equip_count;
    public DebugEquipDataEntity[] equip_list = [];
}

public class DebugEquipDataEntity
{
    public int equip_id;
    public string equip_name = "";
    public string illust_id = "";
}

public class DebugAddEquipmentRequest : IRequest<DebugAddEquipmentRepository>
{
    public int equip_id;
    public int add_count;
}

public class DebugAddEquipmentRepository : DebugMessageRepository;

public class DebugResetEquipmentRepository : DebugMessageRepository;

/// <summary>The pieces that the player owns, by part.</summary>
public class DebugUserEquipListRepository : IResult
{
    public DebugUserEquipListAllEntity result = new();
}

public class DebugUserEquipListAllEntity
{
    public DebugUserEquipListEntity[] user_equip_list = [];
}

public class DebugUserEquipListEntity
{
    public int equip_part;
    public int max_equip_count;
    public DebugUserEquipDataEntity[] equip_list = [];
}

public class DebugUserEquipDataEntity
{
    public int u_equip_id;
    public int equip_id;
    public string equip_name = "";
    public string illust_id = "";
    public int lv;
    public int total_exp;
    public int limit_break_count;
    public int lock_flg;
}

public class DebugEquipLvChangeRequest : IRequest<DebugEquipLvChangeRepository>
{
    public int u_equip_id;
    /// <summary>
    /// Both values are written even if unset: changing only lv to 50 sends limit_break_count as 0
    /// unless it is filled in too.
    /// </summary>
    public int lv;
    public int limit_break_count;
}

public class DebugEquipLvChangeRepository : DebugMessageRepository;
