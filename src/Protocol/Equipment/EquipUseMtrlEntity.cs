namespace VEM.Network.Domain;

/// <summary>The materials for a limit break, an awakening or a resonance. Both lists are always sent, even if they are empty.</summary>
public abstract class EquipUseMtrlEntity
{
    /// <summary>Copies of the piece.</summary>
    public int[] u_equip_id_list = [];
    public EquipUseMtrlListEntity[] item_list = [];
}

public class EquipUseMtrlListEntity : GrowthUseItemEntity;
