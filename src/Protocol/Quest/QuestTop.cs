namespace VEM.Network.Domain;

public class QuestTopRepository : IResult
{
    public QuestTopResultEntity result = new();
}

public class QuestTopResultEntity
{
    public QuestContentEntity main = new();
    public QuestContentEntity search = new();
    public QuestContentEntity practice = new();
    public QuestContentEntity camp = new();
    public QuestContentEntity tower = new();
    public QuestContentEntity pvp = new();
    public QuestEventContentEntity events = new();
}

/// <summary>One kind of quest on the quest top.</summary>
public class QuestContentEntity
{
    /// <summary>Whether the kind has just been unlocked.</summary>
    public int is_first_unlock;
    public int is_unlock;
    public string unlock_condition = "";
    public int is_batch;
    public QuestCampaignEntity[] campaign_list = [];
}

public class QuestEventContentEntity : QuestContentEntity
{
    public string end_date_text = "";

    /// <summary>1 running, 2 over but with rewards to receive.</summary>
    public int event_status;
}
