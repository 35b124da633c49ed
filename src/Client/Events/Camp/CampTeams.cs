namespace VEM.Events;

sealed class CampTeams(ActionPresenter owner) : OwnTeams(owner, ApiName.CampTeamList, ApiName.CampTeamUpdate, ApiName.CampAutoTeamUpdate)
{
    protected override ApiName RenameEndpoint => ApiName.CampNameChange;

    public override Task<TeamUnitListRepository> Members() =>
        Fetch<TeamUnitListRepository>(ApiName.CampTeamCharaList, new TeamListRequest());
}
