namespace VEM.Network.Domain;

[Endpoint(ApiName.MissionRecive)]
public class MissionReciveRequest : IRequest<MissionReceiveRepository>
{
    /// <summary>0 receives everything that can be received.</summary>
    public int mission_id;
}

[Endpoint(ApiName.MissionRecive)]
public class MissionReceiveRepository : IResult
{
    public MissionReceiveEntity result = new();
}

/// <summary>What was received, and the missions after it. Events answer with it too.</summary>
public class MissionReceiveEntity
{
    /// <summary>Something exceeded what the player may hold and went to the present box.</summary>
    public int is_item_count_limit;
    public int is_convert_chara_piece;
    public int is_bulk_receive;

    /// <summary>One of the missions had condition type 7.</summary>
    public int include_condition_7;
    public RewardItemEntity[] reward_list = [];
    public MissionEntity[] mission_tab_list = [];
    public SpecialMissionEntity special_mission_tab = new();
}
