namespace VEM.Network.Domain;

public class StageListEntity
{
    public int quest_id;
    public int stage_no;
    public int stage_id;
    public string stage_name = "";
    public int is_unlock;
    public string unlock_condition = "";
    public int is_clear;
    public int highest_rank;
    public int highest_score;
    public int cost_stamina;
    public int is_challenge;
    public string popup_text = "";

    /// <summary>The enemy that represents the stage.</summary>
    public int enemy_illust_id;

    /// <summary>The price of a challenge stage.</summary>
    public UnlockCostItemEntity cost_item_data = new();
}
