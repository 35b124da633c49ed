namespace VEM.Network.Domain;

/// <summary>A campaign that holds for some quests.</summary>
public class QuestCampaignEntity
{
    public int campaign_id;
    public int campaign_type;

    /// <summary>Empty for every quest of its kind.</summary>
    public int[] target_quest_id_list = [];

    /// <summary>0 for every difficulty.</summary>
    public int class_type;
    public string name = "";
    public string detail = "";
    public string limit_time = "";
    public string icon_id = "";
    public int move_type;
    public int move_value;
}
