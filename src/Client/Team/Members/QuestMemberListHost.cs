using static VEM.Quest.QuestSubPresenterType;

namespace VEM.Team;

sealed class QuestMemberListHost(QuestRootModel scene) : MemberListHost
{
    public override (int Left, bool IsUnlimited)? Rentals => (scene.SisterRentalLimitCount, scene.IsUnlimitedSisterRental);

    public override TeamCharaFriendData? Friend
    {
        get => scene.RentalUnitData;
        set => scene.SetRentalUnitData(value?.UnitId ?? 0, value?.FriendId ?? 0, value?.Index ?? 0);
    }

    public override Enum DetailPage => scene.UnitType == UnitType.Sister ? SisterDetail : Detail + scene.LastDetailTab;

    QuestSubPresenterType List => scene.SelectListType == eSelectListType.Sister ? SelectSister : SelectUnit;

    public override Task Enter()
    {
        scene.UseChara.Value = false;
        FooterController.InjectData(List == SelectSister ? FooterBtnType.Preparation : FooterBtnType.Quest);
        return ScreenMusic.Play(QuestRootPresenter.Music);
    }

    public override void OpenDetail()
    {
        scene.IsRewardCharaDetail = false;
        Switch(from: SelectUnit, to: (QuestSubPresenterType)DetailPage);
    }

    public override void BackToTeam() => Switch(from: List, to: TeamTop);

    void Switch(QuestSubPresenterType from, QuestSubPresenterType to)
    {
        scene.BeforeSubPresenterType = from;
        scene.SetSubPresenterType(to);
    }

    public override HistoryModel WayBack(int selectedId, IReadOnlyList<int> memberIds) =>
        new(
            Presenter.Quest,
            scene.WayBack() with
            {
                QuestType = List,
                BeforeSubPresenterType = TeamTop,
                CharaId = selectedId,
                SelectTeamId = scene.TeamId.Value,
                AssigndList = memberIds,
                AssigndSisterList = scene.SelectTeamSisterIds.Value,
                SisterSelectIndex = scene.SelectSisterIndex,
                SelectSisterId = scene.SelectSisterId,
                SisterRentalCount = scene.SisterRentalLimitCount,
                IsUnlimitedSisterRental = scene.IsUnlimitedSisterRental,
            }
        );
}
