namespace VEM.Network.Domain;

/// <summary>What a limit break, an awakening or a resonance consumes. Both lists always travel, empty or not.</summary>
public abstract class EquipUseMtrlEntity
{
    /// <summary>Copies of the piece.</summary>
    public int[] u_equip_id_list = [];
    public EquipUseMtrlListEntity[] item_list = [];
}

public class EquipUseMtrlListEntity : GrowthUseItemEntity;
