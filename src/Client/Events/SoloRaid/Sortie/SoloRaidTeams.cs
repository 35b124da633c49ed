namespace VEM.Events;

/// <summary>The teams for a solo raid. They are saved with a request of their own, whose answer contains the members' bonuses.</summary>
sealed class SoloRaidTeams(ActionPresenter owner, StageChoice stage) : EventTeams(owner, stage.QuestId, stage.StageId)
{
    public override async Task<TeamListItemEntity> Save(int teamId, int[] unitIds, SisterRequestEntity[] sisters)
    {
        var request = new SoloRaidTeamUpdateRequestEntity
        {
            quest_id = stage.QuestId,
            stage_id = stage.StageId,
            team_id = teamId,
            unit_id_list = unitIds,
            sister_unit_list = sisters,
        };
        return (await Fetch(ApiName.SoloRaidEventTeamUpdate, request)).result;
    }
}
