using static VEM.Quest.QuestSubPresenterType;

namespace VEM.Quest;

// The detail pages of the team's members, and the details of a character that can be won in a stage.
public sealed partial class QuestRootModel : IDetailHost, IPreviewHost
{
    public DetailPreview Preview { get; private set; } = new(PreviewSource.QuestReward);

    public QuestSubPresenterType PageOf(CharaDetailTabType tab) => Detail + (int)tab;

    public void OpenPage(CharaDetailTabType tab) => SetSubPresenterType(PageOf(tab));

    public void LeaveDetail() =>
        SetSubPresenterType(BeforeSubPresenterType is TeamTop or SelectSister or SearchQuestTopList ? BeforeSubPresenterType : SelectUnit);

    public HistoryModel WayBackToDetail(ActionPresenter detail)
    {
        // The history entry for the stage. For an event, it contains more data than for a main quest.
        QuestPresenterElementsModel way =
            TeamPurpose.Of(detail, this).History().PresenterElementsModel as QuestPresenterElementsModel ?? WayBack();
        if (way is QuestEventPresenterElementsModel { QuestCategory: QuestCategory.WorldRaidEvent } raid)
            way = raid with { SelectListType = SelectListType, SelectRentalCharaIndex = SelectRentalCharaIndex };
        return new(
            Presenter.Quest,
            way with
            {
                QuestType = UnitType == UnitType.Sister ? SisterDetail : Detail,
                BeforeSubPresenterType = BeforeSubPresenterType,
                CharaId = UnitId.CurrentValue,
                IdList = SelectCharaUnitIds,
                TabId = SelectedTabOf(UnitType),
                SelectTeamId = TeamId.Value,
                AssigndList = SelectTeamUnitIds.Value,
                WasEmpty = WasEmpty,
                AssigndSisterList = SelectTeamSisterIds.Value,
                Borrowed = RentalUnitData,
                SisterSelectIndex = SelectSisterIndex,
                SelectSisterId = SelectSisterId,
                SisterRentalCount = SisterRentalLimitCount,
                IsUnlimitedSisterRental = IsUnlimitedSisterRental,
            }
        );
    }

    /// <summary>Opens the details of a character that a stage can give. The player doesn't have to own her.</summary>
    public void OpenRewardDetail(int unitId)
    {
        QuestSubPresenterType opener = Type.Value;
        Preview = new(PreviewSource.QuestReward, unitId, Back: () =>
        {
            BeforeSubPresenterType = Detail;
            SetSubPresenterType(opener);
        });
        SetSubPresenterType(QuestSubPresenterType.RewardDetail);
    }

    static bool IsDetail(QuestSubPresenterType type) =>
        type is (>= Detail and <= Love) or SisterDetail or QuestSubPresenterType.RewardDetail;

    public override TextType GetCharaDetailScreenNameType() =>
        Type.Value switch
        {
            >= Detail and <= Love => TextType.CHARA_STATUS + (Type.Value - Detail),
            SisterDetail => TextType.SISTER_STATUS,
            _ => TextType.NONE,
        };
}
