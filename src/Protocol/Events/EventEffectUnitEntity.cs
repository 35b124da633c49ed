namespace VEM.Network.Domain;

/// <summary>One character or sister who brings a bonus to an event.</summary>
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

/// <summary>An item of which the bonus character brings more, in percent.</summary>
public class EventEffectItemEntity
{
    public int item_id;
    public string illust_id = "";
    public int effect_rate;
}
