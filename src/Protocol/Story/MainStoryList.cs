namespace VEM.Network.Domain;

public class MainStoryListRepository : IResult
{
    public MainStoryPartListEntity result = new();
}

public class MainStoryPartListEntity
{
    public MainStoryPartEntity[] part_list = [];
}

public class MainStoryPartEntity
{
    /// <summary>Above 1000 for side stories: subtract 1000 to get their part.</summary>
    public int part_number;
    public int notice_flg;
    public int is_unlock;
    public string unlock_condition_text = "";

    /// <summary>Whether it is unlocked, but the player has not seen it yet.</summary>
    public int is_first_unlock;
    public MainStoryChapterEntiry[] chapter_list = [];
}

public class MainStoryChapterEntiry
{
    public int chapter_no;
    public string chapter_name = "";
    public int notice_flg;
    public int is_unlock;
    public string unlock_condition_text = "";
    public ScenarioDetailEntity[] scenario_list = [];
}

/// <summary>Tells the server which new parts the player has seen.</summary>
public class MainStoryPartUnlockViewRequestEntity : IRequest<MainStoryPartUnlockViewRepository>
{
    public int[] part_number_list = [];
}

public class MainStoryPartUnlockViewRepository : EmptyRepository;
