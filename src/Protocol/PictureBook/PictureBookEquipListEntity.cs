namespace VEM.Network.Domain;

/// <summary>The equipment for one part.</summary>
public class PictureBookEquipListEntity
{
    /// <summary>1 weapon, 2 armour, 3 ornament.</summary>
    public int equip_part;
    public int equip_count;
    public int max_equip_count;
    public PictureBookEquipEntity[] equip_list = [];
}

public class PictureBookEquipEntity
{
    public int equip_id;
    public string equip_name = "";
    public int equip_part;

    /// <summary>1 wand, 2 sword, 3 blow.</summary>
    public int equip_type;

    /// <summary>The only character who can wear it.</summary>
    public int exclusive_unit_id;
    public string exclusive_unit_name = "";
    public string illust_id = "";
    public int rarity;
    public int max_limit_break_count;
    public int max_resonance_count;

    /// <summary>Two phases, three for equipment with resonance.</summary>
    public PictureBookEquipPhaseStatusEntity[] phase_status_list = [];
    public int is_get;
    public int notice_flg;
}
