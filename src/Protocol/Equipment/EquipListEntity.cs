namespace VEM.Network.Domain;

/// <summary>One owned piece of equipment, in the list or worn by a character.</summary>
public class EquipListEntity
{
    /// <summary>The id of the player's own piece. <see cref="equip_id"/> is the kind.</summary>
    public int u_equip_id;
    public int equip_id;
    public string equip_name = "";

    /// <summary>1 weapon, 2 armour, 3 ornament.</summary>
    public int equip_part;

    /// <summary>1 wand, 2 sword, 3 blow.</summary>
    public int equip_type;
    public int exclusive_unit_id;
    public string exclusive_unit_name = "";
    public string illust_id = "";
    public int rarity;
    public int limit_break_count;
    public int max_limit_break_count;

    /// <summary>Whether the piece can be awakened; <see cref="can_equip_awake"/>: whether the player also has the items for it.</summary>
    public int equip_awake_flag;
    public int is_equip_awake;
    public int can_equip_awake;
    public int resonance_count;
    public int max_resonance_count;
    public int lv;
    public int max_lv;
    public int total_exp;
    public int current_exp;
    public int max_exp;
    public int lock_flg;
    public EquippedUnitEntity equipped_unit = new();
    public EquipParameterListEntity[] parameter_list = [];
    public EquipSkillDataEntity skill_data = new();
    public EquipEnchantFrameEntity[] enchant_frame_list = [];
    public EquipEnchantFrameSkillEffectEntity[] lottery_skill_enchant_list = [];
    public EquipSellData sell_data = new();
    public int notice_flg;
}
