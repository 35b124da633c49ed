namespace VEM.Network.Domain;

/// <summary>Makes room for more equipment.</summary>
[Endpoint(ApiName.EquipPossessionExpand)]
public class EquipPossessionExpansionRequest : IRequest<EquipPossessionExpansionRepository>
{
    public int expanded_count;
}

[Endpoint(ApiName.EquipPossessionExpand)]
public class EquipPossessionExpansionRepository : IResult
{
    public EquipPossessionExpansionResultEntity result = new();
}

public class EquipPossessionExpansionResultEntity
{
    public int max_equip_count;
}
