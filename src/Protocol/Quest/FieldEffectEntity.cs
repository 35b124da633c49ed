namespace VEM.Network.Domain;

/// <summary>The field effects of one wave.</summary>
public class FieldEffectEntity
{
    public int wave;
    public FieldEffectListEntity[] field_effect_list = [];
}

public class FieldEffectListEntity
{
    public int field_effect_id;
    public string field_effect_name = "";
    public string detail = "";
    public int icon_id;

    /// <summary>1 the player's team, 2 the enemies.</summary>
    public int target_type;
    public string condition_text = "";
    public int condition_type;

    /// <summary>A bit mask of the attributes, camps, roles, affiliations or weapons for which the effect applies.</summary>
    public int condition_value_1;
    public int condition_value_2;
    public int effect_type;
    public int effect_value_1;
    public int effect_value_2;
    public int effect_value_3;
}
