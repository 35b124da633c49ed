namespace VEM.Network.Domain;

public class SpecialMissionReceiveRequest : IRequest<SpecialMissionReceiveRepository>
{
    public int mission_group_id;

    /// <summary>0 receives everything in the group that can be received.</summary>
    public int mission_id;
}

public class SpecialMissionCompleteReceiveRequest : IRequest<SpecialMissionReceiveRepository>
{
    public int mission_group_id;
}

public class SpecialMissionReceiveRepository : IResult
{
    public SpecialMissionReceiveEntity result = new();
}

/// <summary>The whole list after receiving, and the rewards.</summary>
public class SpecialMissionReceiveEntity : SpecialMissionListEntity
{
    public int is_item_count_limit;
    public int is_convert_chara_piece;
    public int include_condition_7;
    public RewardItemEntity[] reward_list = [];
}
