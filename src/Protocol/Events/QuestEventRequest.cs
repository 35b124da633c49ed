namespace VEM.Network.Domain;

[Endpoint(ApiName.EnchantQuestTop)]
public class QuestEventRequest : IRequest<EnchantQuestTopRepository>
{
    public int quest_id;
    public int stage_id;
}

/// <summary>Asks for the teams of an event, or for the characters who may join them.</summary>
[Endpoint(ApiName.EventQuestTeamList)]
[Endpoint(ApiName.EventQuestCharaList)]
public class QuestEventTeamListRequest : IRequest<TeamListRepository>, IRequest<TeamUnitListRepository>
{
    public int quest_id;
    public int stage_id;

    /// <summary>Takes borrowed characters out of the teams first; those of friends have a flag of their own.</summary>
    public int is_remove_rental_unit;
    public int is_remove_friend_rental_unit;
}
