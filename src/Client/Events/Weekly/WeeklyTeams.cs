namespace VEM.Events;

/// <summary>The teams of the weekly damage challenge. They share their names with the ordinary teams.</summary>
sealed class WeeklyTeams(ActionPresenter owner)
    : OwnTeams(owner, ApiName.EnchantQuestTeamList, ApiName.EnchantQuestTeamUpdate, ApiName.EnchantQuestAutoTeam)
{
    public override Task<TeamUnitListRepository> Members() => Fetch<TeamUnitListRepository>(ApiName.EnchantQuestTeamUnitList);
}
