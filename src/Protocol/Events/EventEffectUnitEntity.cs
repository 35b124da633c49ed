namespace VEM.Network.Domain;

/// <summary>A character or sister with a bonus in an event.</summary>
public class EventEffectUnitEntity
{
    public int unit_id;
    public string character_name = "";
    public string unit_name = "";
    public int unit_illust_id;
    public int is_possession;
    public int effect_rate;
    public string effect_rate_text = "";
    public EventEffectItemEntity[] target_item_list = [];
}

/// <summary>An item of which the player gets more with the character, in percent.</summary>
public class EventEffectItemEntity
{
    public int item_id;
    public string illust_id = "";
    public int effect_rate;
}
