/*
 * Carries the debug calls about events: a list of events grouped by kind, the stages of one of
 * them, and changes to the player's progress. The list gives the quest_id that the clear and the
 * change of the achieved value send. Stages come in one array per kind, while a clear names the
 * kind by a number. The changes answer with only a message; the list of top units has a result of
 * its own.
 */
namespace VEM.Network.Domain;

public class DebugEventListRepository : IResult
{
    public DebugEventListEntity result = new();
}

public class DebugEventListEntity
{
    /// <summary>
    /// The kind of an event is told only by the array that holds it, since the records carry none.
    /// A key that is missing or null leaves its array empty.
    /// </summary>
    public DebugEventEntity[] story = [];
    public DebugEventEntity[] subjugation = [];
    public DebugEventEntity[] extra_tower = [];
}

public class DebugEventEntity
{
    public int quest_id;
    public string quest_name = "";
}

public class DebugEventStageListRequest : QuestIdRequest, IRequest<DebugEventStageListRepository>;

public class DebugEventStageListRepository : IResult
{
    public DebugEventStageListEntity result = new();
}

public class DebugEventStageListEntity
{
    public DebugEventStageEntity[] normal_stage = [];
    public DebugEventStageEntity[] hard_stage = [];
    public DebugEventStageEntity[] boss_stage = [];
    public DebugEventStageEntity[] extra_tower_stage = [];
}

public class DebugEventStageEntity
{
    public int quest_id;
    public int stage_id;
    public string stage_name = "";
}

public class DebugEventStageClearRequest : IRequest<DebugEventStageClearRepository>
{
    public int stage_type;
    public int quest_id;
    public int stage_id;
    public int rank;
}

public class DebugEventStageClearRepository : DebugMessageRepository;

public class DebugResetEventDataRequest : QuestIdRequest, IRequest<DebugResetEventDataRepository>;

public class DebugResetEventDataRepository : DebugMessageRepository;

public class DebugChangeAchievedValueRequest : IRequest<DebugChangeAchievedValueRepository>
{
    public int quest_id;
    public int change_achieved_value;
}

public class DebugChangeAchievedValueRepository : DebugMessageRepository;

public class DebugEventTopUnitListRequest : QuestIdRequest, IRequest<DebugEventTopUnitListRepository>;

public class DebugEventTopUnitListRepository : IResult
{
    public DebugEventTopUnitListEntity result = new();
}

public class DebugEventTopUnitListEntity
{
    public EventTopUnitEntity[] event_top_unit_list = [];
}
