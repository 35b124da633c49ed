namespace VEM.Network.Domain;

/// <summary>Raises the number of pieces of equipment that the player can have.</summary>
public class EquipPossessionExpansionRequest : IRequest<EquipPossessionExpansionRepository>
{
    public int expanded_count;
}

public class EquipPossessionExpansionRepository : IResult
{
    public EquipPossessionExpansionResultEntity result = new();
}

public class EquipPossessionExpansionResultEntity
{
    public int max_equip_count;
}
