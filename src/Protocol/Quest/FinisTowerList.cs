namespace VEM.Network.Domain;

public class FinisTowerListRepository : IResult
{
    public FinisTowerListResultEntity result = new();
}

public class FinisTowerListResultEntity
{
    /// <summary>The normal tower, then one for each attribute.</summary>
    public FinisTowerListEntity[] tower_list = [];
}

public class FinisTowerListEntity
{
    public int quest_type;
    public int quest_id;
    public int quest_name;

    /// <summary>The next floor.</summary>
    public int challenge_floor;
    public int is_unlock;
    public string unlock_condition = "";
    public string[] campaign_list = [];
}
