namespace VEM.Network.Domain;

/// <summary>One quest and its stages.</summary>
public class QuestListEntity
{
    public int quest_no;
    public int quest_id;
    public string quest_name = "";
    public int is_unlock;
    public string unlock_condition = "";
    public StageListEntity[] stage_list = [];
}
