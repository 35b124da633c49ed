namespace VEM.Network.Domain;

/// <summary>Protects a piece from being sold, or removes the protection.</summary>
public class EquipProtectionRequest : EquipIdRequest, IRequest<EquipProtectionRepository>;

public class EquipProtectionRepository : IResult
{
    public EquipProtectionResultEntity result = new();
}

public class EquipProtectionResultEntity
{
    public int lock_flg;
}
