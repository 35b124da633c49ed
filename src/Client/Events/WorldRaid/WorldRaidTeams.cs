namespace VEM.Events;

/// <summary>The teams for the world raid, in which one member can be borrowed.</summary>
sealed class WorldRaidTeams(ActionPresenter owner, QuestRootModel root, int stageId) : EventTeams(owner, root.QuestId, stageId)
{
    /// <summary>
    /// The parameters for fetching teams. In the list of characters, the borrowed member is left out and has to be borrowed again.
    /// </summary>
    protected override QuestEventTeamListRequest Request
    {
        get
        {
            QuestEventTeamListRequest request = base.Request;
            request.is_remove_rental_unit = request.is_remove_friend_rental_unit =
                root.Type.Value == QuestSubPresenterType.SelectUnit ? 1 : 0;
            return request;
        }
    }

    public override async Task<TeamListItemEntity> Save(int teamId, int[] unitIds, SisterRequestEntity[] sisters)
    {
        var request = new WorldRaidTeamUpdateRequestEntity
        {
            team_id = teamId,
            stage_id = root.StageId,
            unit_list = [.. unitIds.Select(id => new TeamUpdateUnitListEntity { unit_id = id, friend_user_id = LenderOf(id) })],
            sister_unit_list = sisters,
        };
        return (await Fetch(ApiName.WorldRaidEventTeamUpdate, request)).result;
    }

    int LenderOf(int unitId) => root.RentalUnitData is { } borrowed && borrowed.UnitId == unitId ? borrowed.FriendId : 0;
}
