namespace VEM.Network.Domain;

public class QuestStageListRepository : IResult
{
    public QuestStageListResultEntity result = new();
}

public class QuestStageListResultEntity
{
    public QuestStageListContentsListEntity[] contents_list = [];
    public ContentsUnlockListEntity[] unlock_list = [];

    /// <summary>The event's box gacha that is open during the main quest.</summary>
    public int box_gacha_quest_id;
    public int show_sub_tutorial;

    /// <summary>The leaders of all teams, starting with the first team; 0 for an empty one.</summary>
    public int[] leader_unit_list = [];
}

/// <summary>The main quest at one difficulty.</summary>
public class QuestStageListContentsListEntity
{
    /// <summary>1 normal, 2 hard.</summary>
    public int class_type;
    public int is_unlock;
    public string unlock_condition = "";
    public QuestListChapterListEntity[] quest_list = [];
}

public class QuestListChapterListEntity
{
    public int quest_no;
    public int quest_id;
    public string quest_name = "";
    public string quest_img_name = "";
    public int is_unlock;
    public string unlock_condition = "";
    public int clear_status;

    /// <summary>In percent.</summary>
    public int quest_progress;
    public string challenge_popup_text = "";
    public StageListEntity[] stage_list = [];
}
