using static VEM.Team.TeamSubPresenterType;

namespace VEM.Team;

sealed class MenuMemberListHost(TeamRootModel scene) : MemberListHost
{
    public override Enum DetailPage => scene.UnitType == UnitType.Sister ? SisterDetail : Detail + scene.LastDetailTab;

    public override Task Enter() => PreparationMood.Enter();

    public override void OpenDetail() => (scene.BeforeSubPresenterType, scene.Type.Value) = (SelectChara, (TeamSubPresenterType)DetailPage);

    public override void BackToTeam() => (scene.BeforeSubPresenterType, scene.Type.Value) = (SelectSister, Top);

    public override HistoryModel WayBack(int selectedId, IReadOnlyList<int> memberIds)
    {
        TeamSubPresenterType list = scene.SelectListType == eSelectListType.Sister ? SelectSister : SelectChara;
        return new(Presenter.Team, scene.WayBack() with { Type = (int)list, CharaId = selectedId, AssigndList = memberIds });
    }
}
