namespace VEM.Network.Domain;

/// <summary>What every request says that is about one character alone.</summary>
public abstract class UnitIdRequest : IRequest
{
    public int unit_id;
}
