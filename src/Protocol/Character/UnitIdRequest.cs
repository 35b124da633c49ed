namespace VEM.Network.Domain;

/// <summary>The base of requests about a single character.</summary>
public abstract class UnitIdRequest : IRequest
{
    public int unit_id;
}
