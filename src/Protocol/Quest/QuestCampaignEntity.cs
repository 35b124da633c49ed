namespace VEM.Network.Domain;

/// <summary>A campaign for certain quests.</summary>
public class QuestCampaignEntity
{
    public int campaign_id;
    public int campaign_type;

    /// <summary>Empty if it applies to all quests of its kind.</summary>
    public int[] target_quest_id_list = [];

    /// <summary>0 for all difficulties.</summary>
    public int class_type;
    public string name = "";
    public string detail = "";
    public string limit_time = "";
    public string icon_id = "";
    public int move_type;
    public int move_value;
}
