/*
 * Lists the characters with what the player has of each, and changes, grants or deletes one. The
 * change sends the same six values that the list gives, for the character in unit_id. Granting and
 * deleting add no fields to UnitIdRequest, and all three answer with only a message.
 */
namespace VEM.Network.Domain;

public class DebugUnitListRepository : IResult
{
    public DebugUnitListEntity result = new();
}

public class DebugUnitListEntity
{
    public DebugUnitEntity[] unit_list = [];
}

public class DebugUnitEntity
{
    public int unit_id;
    public int unit_illust_id;
    public string character_name = "";
    public string unit_name = "";
    public int is_have;
    public int rarity;
    public int lv;
    public int lv_limit;
    public int love_lv;
    public int ex_1_lv;
    public int ex_2_lv;
}

public class DebugUnitInfoChangeRequest : IRequest<DebugUnitInfoChangeRepository>
{
    public int unit_id;
    /// <summary>
    /// Unset values are written as 0, so start from the listed values when only one is to change.
    /// </summary>
    public int rarity;
    public int lv;
    public int lv_limit;
    public int love_lv;
    public int ex_1_lv;
    public int ex_2_lv;
}

public class DebugUnitInfoChangeRepository : DebugMessageRepository;

public class DebugGrantUnitRequest : UnitIdRequest, IRequest<DebugGrantUnitRepository>;

public class DebugGrantUnitRepository : DebugMessageRepository;

public class DebugDeleteUnitRequest : UnitIdRequest, IRequest<DebugDeleteUnitRepository>;

public class DebugDeleteUnitRepository : DebugMessageRepository;
