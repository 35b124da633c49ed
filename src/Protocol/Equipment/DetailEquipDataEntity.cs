namespace VEM.Network.Domain;

/// <summary>What a reward says of a piece of equipment.</summary>
public class DetailEquipDataEntity
{
    public int equip_part;
    public int equip_type;
    public int lv;
}
