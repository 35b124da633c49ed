/*
 * Carries three debug calls about camps: a list in which each quest holds its own stages, an
 * unlock for one stage of a quest, and a reset through QuestIdRequest, the last two answered with
 * nothing but a message.
 */
namespace VEM.Network.Domain;

public class DebugCampListRepository : IResult
{
    public DebugCampListEntity result = new();
}

public class DebugCampListEntity
{
    public DebugCampEntity[] camp_list = [];
}

public class DebugCampEntity
{
    public int quest_id;
    public string camp_name = "";
    public DebugCampListStageEntity[] stage_list = [];
}

public class DebugCampListStageEntity
{
    public int stage_id;
    public string stage_name = "";
}

public class DebugCampUnlockRequest : IRequest<DebugCampUnlockRepository>
{
    public int quest_id;
    public int stage_id;
}

public class DebugCampUnlockRepository : DebugMessageRepository;

public class DebugCampResetRequest : QuestIdRequest, IRequest<DebugCampResetRepository>;

public class DebugCampResetRepository : DebugMessageRepository;
