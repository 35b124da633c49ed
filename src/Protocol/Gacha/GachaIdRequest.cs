namespace VEM.Network.Domain;

/// <summary>What every request says that is about one gacha alone.</summary>
public abstract class GachaIdRequest : IRequest
{
    public int gacha_id;
}
