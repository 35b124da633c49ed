namespace VEM.Team;

/// <summary>The team menu of the preparation hub, where teams are edited for no particular stage.</summary>
public sealed class TeamMenu(ActionPresenter owner, TeamRootModel root) : TeamPurpose(owner, root)
{
    public override eTeamScreenType ScreenType => eTeamScreenType.Chara;
    public override int WantedTeamId => root.TeamId.Value != 0 ? root.TeamId.Value : SavedTeamId;

    protected override Teams CreateTeams() => new MenuTeams(this);

    public override Task Enter() => PreparationMood.Enter();

    public override HistoryModel History() => new(Presenter.Team, root.WayBack());

    TeamSubPresenterType SubScreenOf(TeamPage page) =>
        page switch
        {
            TeamPage.Members => TeamSubPresenterType.SelectChara,
            TeamPage.Sisters => TeamSubPresenterType.SelectSister,
            TeamPage.Detail => root.PageOf(DetailTab),
            TeamPage.SisterDetail => TeamSubPresenterType.SisterDetail,
            _ => TeamSubPresenterType.Top,
        };

    public override void Open(TeamPage page)
    {
        if (page is TeamPage.Detail or TeamPage.SisterDetail)
            root.BeforeSubPresenterType = root.Type.Value;
        root.Type.Value = SubScreenOf(page);
    }
}
