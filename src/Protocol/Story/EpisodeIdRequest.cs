namespace VEM.Network.Domain;

/// <summary>What every request says that is about one episode alone.</summary>
public abstract class EpisodeIdRequest : IRequest
{
    public int adv_id;
}
