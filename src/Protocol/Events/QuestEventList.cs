namespace VEM.Network.Domain;

public class QuestEventListRepository : IResult
{
    public QuestEventListEntity result = new();
}

public class QuestEventListEntity
{
    public QuestEventDataEntity[] event_list = [];
}

/// <summary>One event in the list of events.</summary>
public class QuestEventDataEntity
{
    public int is_batch;
    public int is_unlock;
    public string unlock_condition = "";

    /// <summary>The kind of event, which determines the screen that it opens.</summary>
    public int quest_type;
    public int quest_id;
    public string banner_id = "";

    /// <summary>1 running, 2 over.</summary>
    public int event_status;
    public string end_date_text = "";
    public int event_pattern;
}
