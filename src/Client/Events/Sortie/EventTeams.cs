namespace VEM.Events;

/// <summary>The player's ordinary teams, with the bonuses of their members in an event.</summary>
/// <param name="stageId">The stage, for events whose bonuses differ by stage; otherwise 0.</param>
public class EventTeams(ActionPresenter owner, int questId, int stageId = 0) : Teams(owner)
{
    protected virtual QuestEventTeamListRequest Request => new() { quest_id = questId, stage_id = stageId };

    public override Task<TeamListRepository> List() => Fetch<TeamListRepository>(ApiName.EventQuestTeamList, Request);

    public override Task<TeamUnitListRepository> Members() => Fetch<TeamUnitListRepository>(ApiName.EventQuestCharaList, Request);

    public override async Task<TeamListItemEntity> Auto(int teamId, AutoCriteria criteria) =>
        (await Fetch(ApiName.EventTeamAutoUpdate, AutoRequest(teamId, criteria))).result;

    protected virtual EventTeamAutoRequestEntity AutoRequest(int teamId, AutoCriteria criteria) =>
        new()
        {
            quest_id = questId,
            stage_id = stageId,
            team_id = teamId,
            attr_type_list = criteria.Attributes,
            camp_list = criteria.Camps,
            equip_type_list = criteria.AttackTypes,
            affiliation_list = criteria.Affiliations,
            is_effect = criteria.PrefersBonus ? 1 : 0,
        };
}
