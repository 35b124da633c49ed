/*
 * Lists the towers with their stages, and clears or resets them. The ordinary calls name a tower
 * by quest_type, while the clear of an extra tower names it by quest_id. The changes answer with
 * only a message.
 */
namespace VEM.Network.Domain;

public class DebugTowerListRepository : IResult
{
    public DebugTowerListEntity result = new();
}

public class DebugTowerListEntity
{
    public DebugTowerEntity[] tower_list = [];
}

public class DebugTowerEntity
{
    public int quest_type;
    public int quest_id;
    public string tower_name = "";
    /// <summary>
    /// Stages have no id of their own: the clear requests send a stage_no beside the tower's
    /// quest_type or quest_id.
    /// </summary>
    public DebugTowerListStageEntity[] stage_no_list = [];
}

public class DebugTowerListStageEntity
{
    public int stage_no;
    public string hierarchy = "";
}

public class DebugTowerDailyResetRequest : IRequest<DebugTowerDailyResetRepository>
{
    public int quest_type;
}

public class DebugTowerDailyResetRepository : DebugMessageRepository;

public class DebugTowerClearRequest : IRequest<DebugTowerClearRepository>
{
    public int quest_type;
    public int rank;
    public int stage_no;
}

public class DebugTowerClearRepository : DebugMessageRepository;

public class DebugTowerResetRequest : IRequest<DebugTowerResetRepository>
{
    public int quest_type;
}

public class DebugTowerResetRepository : DebugMessageRepository;

public class DebugExtraTowerClearRequest : IRequest<DebugExtraTowerClearRepository>
{
    public int quest_id;
    public int rank;
    public int stage_no;
}

public class DebugExtraTowerClearRepository : DebugMessageRepository;
