namespace VEM.Events;

/// <summary>The challenge's own teams. They have the names of the ordinary ones.</summary>
sealed class WeeklyTeams(ActionPresenter owner)
    : OwnTeams(owner, ApiName.EnchantQuestTeamList, ApiName.EnchantQuestTeamUpdate, ApiName.EnchantQuestAutoTeam)
{
    public override Task<TeamUnitListRepository> Members() => Fetch<TeamUnitListRepository>(ApiName.EnchantQuestTeamUnitList);
}
