namespace VEM.Network.Domain;

/// <summary>Asks for the teams of an attribute tower, or for the characters who may join them.</summary>
[Endpoint(ApiName.AttributeTowerTeamList)]
[Endpoint(ApiName.AttributeTowerTeamUnitList)]
public class AttributeFinisTeamListRequestEntity : IRequest
{
    public int quest_type;

    /// <summary>Takes borrowed characters out of the teams first.</summary>
    public int is_remove_rental_unit;
}

[Endpoint(ApiName.AttributeTowerTeamUpdate)]
public class AttributeFinisTeamUpdateRequestEntity : TeamUpdateRequestEntity
{
    public int quest_type;

    public AttributeFinisTeamUpdateRequestEntity() { }

    public AttributeFinisTeamUpdateRequestEntity(int teamId, int[] unitIds, SisterRequestEntity[] sisters, int questType)
        : base(teamId, unitIds, sisters) => quest_type = questType;
}
