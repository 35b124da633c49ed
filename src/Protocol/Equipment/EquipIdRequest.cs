namespace VEM.Network.Domain;

/// <summary>What every request says that is about one owned piece of equipment alone.</summary>
public abstract class EquipIdRequest : IRequest
{
    public int u_equip_id;
}
