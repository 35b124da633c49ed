/*
 * Lists the sister units, changes the levels of one and grants one, each named by sister_unit_id;
 * the change and the grant answer with only a message.
 */
namespace VEM.Network.Domain;

public class DebugSisterUnitListRepository : IResult
{
    public DebugSisterUnitListEntity result = new();
}

public class DebugSisterUnitListEntity
{
    public DebugSisterUnitEntity[] sister_unit_list = [];
}

public class DebugSisterUnitEntity
{
    public int sister_unit_id;
    /// <summary>
    /// A number here, although other records give illust ids as text. The reader also accepts a
    /// quoted number such as "12", but throws on other text.
    /// </summary>
    public int unit_illust_id;
    public string character_name = "";
    public string unit_name = "";
    public int is_have;
    public int support_skill_lv;
    public int active_skill_lv;
    public int extra_support_skill_flg;
}

public class DebugSisterUnitInfoChangeRequest : IRequest<DebugSisterUnitInfoChangeRepository>
{
    public int sister_unit_id;
    /// <summary>
    /// A level left unset is written as 0, not left out.
    /// </summary>
    public int support_skill_lv;
    public int active_skill_lv;
    public int extra_support_skill_flg;
}

public class DebugSisterUnitInfoChangeRepository : DebugMessageRepository;

public class DebugGrantSisterUnitRequest : IRequest<DebugGrantSisterUnitRepository>
{
    public int sister_unit_id;
}

public class DebugGrantSisterUnitRepository : DebugMessageRepository;
