namespace VEM.Network.Domain;

/// <summary>The details of a reward that is equipment.</summary>
public class DetailEquipDataEntity
{
    public int equip_part;
    public int equip_type;
    public int lv;
}
