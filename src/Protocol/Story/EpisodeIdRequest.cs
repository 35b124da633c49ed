namespace VEM.Network.Domain;

/// <summary>The base of requests about a single episode.</summary>
public abstract class EpisodeIdRequest : IRequest
{
    public int adv_id;
}
