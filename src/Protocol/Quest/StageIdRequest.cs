namespace VEM.Network.Domain;

/// <summary>What every request says that is about one stage alone.</summary>
public abstract class StageIdRequest : IRequest
{
    public long stage_id;
}
