/*
 * Lists the main quest's stages by difficulty and clears one of them or resets the quest, the last
 * two answered with only a message.
 */
namespace VEM.Network.Domain;

public class DebugMainQuestStageListRepository : IResult
{
    public DebugMainQuestStageListEntity result = new();
}

public class DebugMainQuestStageListEntity
{
    /// <summary>
    /// A single record, despite its name: a JSON array here would make the reader throw a
    /// FormatException.
    /// </summary>
    public DebugMainQuestStageEntity main_quest_stage_list = new();
}

public class DebugMainQuestStageEntity
{
    public DebugMainQuestEntity[] normal = [];
    public DebugMainQuestEntity[] hard = [];
}

public class DebugMainQuestEntity
{
    public int stage_id;
    public string stage_name = "";
}

public class DebugMainQuestStageClearRequest : IRequest<DebugMainQuestStageClearRepository>
{
    public int class_type;
    public int stage_id;
    public int rank;
}

public class DebugMainQuestStageClearRepository : DebugMessageRepository;

public class DebugResetMainQuestRepository : DebugMessageRepository;
