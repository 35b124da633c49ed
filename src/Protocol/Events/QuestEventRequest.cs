namespace VEM.Network.Domain;

public class QuestEventRequest : IRequest<EnchantQuestTopRepository>
{
    public int quest_id;
    public int stage_id;
}

/// <summary>Requests the teams of an event, or the characters who can join them.</summary>
public class QuestEventTeamListRequest : IRequest<TeamListRepository>, IRequest<TeamUnitListRepository>
{
    public int quest_id;
    public int stage_id;

    /// <summary>First removes borrowed characters from the teams. There is a separate flag for those of friends.</summary>
    public int is_remove_rental_unit;
    public int is_remove_friend_rental_unit;
}
