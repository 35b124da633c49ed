namespace VEM.Network.Domain;

/// <summary>The base of requests about a single gacha.</summary>
public abstract class GachaIdRequest : IRequest
{
    public int gacha_id;
}
