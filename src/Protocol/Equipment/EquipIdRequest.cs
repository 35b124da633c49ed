namespace VEM.Network.Domain;

/// <summary>The base of requests about a single piece of equipment that the player owns.</summary>
public abstract class EquipIdRequest : IRequest
{
    public int u_equip_id;
}
