namespace VEM.Network.Domain;

/// <summary>The range in which the enchantment of one frame is drawn.</summary>
public class EquipEnchantFrameSkillEffectEntity
{
    public int frame_no;

    /// <summary>A single record, despite its name.</summary>
    public EquipEnchantSkillEffectEntity skill_enchant_list = new();
}

public class EquipEnchantSkillEffectEntity
{
    public int skill_id;
    public int icon_id;
    public string skill_name = "";
    public string skill_effect_unit = "";
    public float max_value;
    public float min_value;
    public float gauge_min_value;
    public int skill_type_icon_id;
    public int is_gray_down;
}
