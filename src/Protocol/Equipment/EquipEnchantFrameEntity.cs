namespace VEM.Network.Domain;

/// <summary>A slot for one enchantment of a piece.</summary>
public class EquipEnchantFrameEntity
{
    /// <summary>Counted from 1.</summary>
    public int frame_no;
    public int is_rare;

    /// <summary>The resonance count at which the frame is unlocked.</summary>
    public int release_resonance_count;
    public int is_enchant_release;
    public EquipEnchantSkillEntity enchant_data = new();
}

public class EquipEnchantSkillEntity
{
    public int skill_id;
    public int effect_rarity;
    public float effect_value;
    public string detail = "";

    /// <summary>4000 attack, 4001 HP, 4002 first EX, 4004 critical.</summary>
    public int effect_type;

    /// <summary>What the enchantment adds to a character's power.</summary>
    public int power;
}
