namespace VEM.Character;

/// <summary>
/// Creates the history entry that leads from another screen back to a detail screen: to the same character or sister, the same tab, and the
/// same state of the scene.
/// </summary>
static class DetailHistory
{
    public static HistoryModel Of(ActionPresenter detail, IDetailHost host) =>
        host switch
        {
            QuestRootModel quest => new(Presenter.Quest, Of(quest, TeamPurpose.Of(detail, quest).History().PresenterElementsModel)),
            TeamRootModel team => new(Presenter.Team, Of(team)),
            _ => new(Presenter.Chara, Of((CharaRootModel)host)),
        };

    static PreparetionDetailPresenterElementsModel Of(CharaRootModel roster) =>
        new(
            (int)CharaSubPresenterType.Detail,
            roster.UnitId.CurrentValue,
            roster.SelectCharaUnitIds,
            roster.UnitType,
            roster.VerticleNormalizedPosition
        )
        {
            SisterIdList = roster.SelectCharaSisterIds,
            TabId = roster.SelectedTabOf(roster.UnitType),
        };

    static PreparetionTopPresenterElementsModel Of(TeamRootModel team) =>
        team.WayBack() with
        {
            Type = (int)(team.UnitType == UnitType.Sister ? TeamSubPresenterType.SisterDetail : TeamSubPresenterType.Detail),
            TabId = team.SelectedTabOf(team.UnitType),
        };

    /// <param name="stage">The history entry for the stage. For an event, it contains more data than for a main quest.</param>
    static QuestPresenterElementsModel Of(QuestRootModel quest, IPresenterElementsModel? stage)
    {
        QuestPresenterElementsModel way = stage as QuestPresenterElementsModel ?? quest.WayBack();
        if (way is QuestEventPresenterElementsModel { QuestCategory: QuestCategory.WorldRaidEvent } raid)
            way = raid with { SelectListType = quest.SelectListType, SelectRentalCharaIndex = quest.SelectRentalCharaIndex };
        return way with
        {
            QuestType = quest.UnitType == UnitType.Sister ? QuestSubPresenterType.SisterDetail : QuestSubPresenterType.Detail,
            BeforeSubPresenterType = quest.BeforeSubPresenterType,
            CharaId = quest.UnitId.CurrentValue,
            IdList = quest.SelectCharaUnitIds,
            TabId = quest.SelectedTabOf(quest.UnitType),
            SelectTeamId = quest.TeamId.Value,
            AssigndList = quest.SelectTeamUnitIds.Value,
            WasEmpty = quest.WasEmpty,
            AssigndSisterList = quest.SelectTeamSisterIds.Value,
            Borrowed = quest.RentalUnitData,
            SisterSelectIndex = quest.SelectSisterIndex,
            SelectSisterId = quest.SelectSisterId,
            SisterRentalCount = quest.SisterRentalLimitCount,
            IsUnlimitedSisterRental = quest.IsUnlimitedSisterRental,
        };
    }
}
