namespace VEM.Network.Domain;

public class MissionReciveRequest : IRequest<MissionReceiveRepository>
{
    /// <summary>0 receives everything that can be received.</summary>
    public int mission_id;
}

public class MissionReceiveRepository : IResult
{
    public MissionReceiveEntity result = new();
}

/// <summary>The rewards that were received, and the new state of the missions. Events use it too.</summary>
public class MissionReceiveEntity
{
    /// <summary>Whether some rewards exceeded the maximum and were sent to the present box.</summary>
    public int is_item_count_limit;
    public int is_convert_chara_piece;
    public int is_bulk_receive;

    /// <summary>Whether one of the missions had the condition type 7.</summary>
    public int include_condition_7;
    public RewardItemEntity[] reward_list = [];
    public MissionEntity[] mission_tab_list = [];
    public SpecialMissionEntity special_mission_tab = new();
}
