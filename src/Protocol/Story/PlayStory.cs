namespace VEM.Network.Domain;

public class PlayStoryRequestEntity : EpisodeIdRequest, IRequest<PlayStoryRepository>;

public class PlayStoryRepository : IResult
{
    public PlayStoryEntity result = new();
}

public class PlayStoryEntity
{
    /// <summary>The story's episodes after this one was played.</summary>
    public ScenarioDetailEntity[] scenario_list = [];
    public StoryRewardListEntity[] reward_list = [];
    public StoryUnlockScenarioEntity[] unlock_scenario_list = [];

    /// <summary>The first one is offered next.</summary>
    public StoryContinuousScenarioEntity[] continuous_play_scenario_list = [];
    public ContentsUnlockListEntity[] unlock_list = [];
}

public class StoryRewardListEntity
{
    public int reward_type;
    public int reward_id;
    public string reward_name = "";
    public int reward_count;
    public string reward_illust_id = "";
    public int rarity;
    public string detail = "";
}

/// <summary>A chapter that was unlocked.</summary>
public class StoryUnlockScenarioEntity
{
    public int chapter_no;
    public string chapter_name = "";
    public int adv_type;
    public int adv_id;
    public string adv_file_name = "";
    public string adv_label_name = "";

    /// <summary>A number here. In all other records of an episode it is a text.</summary>
    public int scenario_no;
    public string scenario_name = "";
    public int is_r;
    public int is_battle;
    public int notice_flg;
}

public class StoryContinuousScenarioEntity
{
    /// <summary>The story to which the episode belongs.</summary>
    public int chapter_no;
    public string chapter_name = "";
    public int adv_type;
    public int adv_id;
    public string adv_file_name = "";
    public string adv_label_name = "";
    public string scenario_no = "";
    public string scenario_name = "";
    public int is_r;
    public int is_battle;
    public int notice_flg;
}
