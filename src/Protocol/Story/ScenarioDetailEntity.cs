namespace VEM.Network.Domain;

/// <summary>One episode of a story.</summary>
public class ScenarioDetailEntity
{
    /// <summary>1 main story, 2 event, 3 character.</summary>
    public int adv_type;
    public int adv_id;
    public string adv_file_name = "";
    public string adv_label_name = "";

    /// <summary>Any text, which is shown unchanged.</summary>
    public string scenario_no = "";
    public string scenario_name = "";
    public int is_r;
    public int is_battle;
    public int notice_flg;
    public int is_unlock;
    public string unlock_condition_text = "";

    /// <summary>Whether the reward for reading it for the first time has been received.</summary>
    public int is_receive;

    /// <summary>Whether the episode can be unlocked with <see cref="release_cost_item"/>.</summary>
    public int is_release;
    public int reward_type;
    public int reward_id;
    public int reward_count;
    public string reward_illust_id = "";
    public UnlockCostItemEntity? release_cost_item;
}

/// <summary>A scenario that is played when a screen opens. Without a file or a label there is none.</summary>
public class FirstPlayScenarioEntity
{
    public int adv_type;
    public int adv_id;
    public string adv_file_name = "";
    public string adv_label_name = "";
}
