/*
 * Lists characters by id, name and picture, and draws the ones whose ids a request names; the draw
 * answers with GachaExecutionRepository rather than a debug message.
 */
namespace VEM.Network.Domain;

public class GachaDebugUnitListRepository : IResult
{
    public GachaDebugUnitListEntity result = new();
}

public class GachaDebugUnitListEntity
{
    public GachaDebugUnitEntity[] unit_list = [];
}

public class GachaDebugUnitEntity
{
    public int unit_id;
    public string illust_id = "";
    public string unit_name = "";
}

/// <summary>Draws these characters.</summary>
public class GachaDebugExecutionRequestEntity : IRequest<GachaExecutionRepository>
{
    public int[] unit_id_list = [];
}
