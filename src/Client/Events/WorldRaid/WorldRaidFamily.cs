namespace VEM.Events;

/// <summary>
/// The world raid on the sortie screen and in the list of members. A stage must be unlocked before it can be fought. The list also serves
/// to choose a character to lend.
/// </summary>
[QuestFamily(QuestCategory.WorldRaidEvent)]
public sealed class WorldRaidFamily(ActionPresenter owner, QuestRootModel root) : EventFamily<EventDataModel>(owner, root)
{
    WorldRaidEventStageDetailEntity Detail => (WorldRaidEventStageDetailEntity)Stage;
    bool IsReleased => Detail.is_unlock.IsSet();
    bool IsLending => Root.SelectListType == eSelectListType.Rental;

    UnlockCostItemEntity Ticket => OneOf(Detail.unlock_item_data);

    public override eTeamScreenType ScreenType => eTeamScreenType.WorldRaid;
    public override TeamTopLowerButtonType LowerRow => TeamTopLowerButtonType.Camp;
    public override SortieCost Cost => IsReleased ? SortieCost.Free : SortieCost.Item(Ticket).FilledDaily();
    public override bool IsBonusOff => IsLending;
    public override bool OffersBonusChoice => true;
    protected override SaveManager.Key SavedTeamKey => SaveManager.Key.WorldRaidSelectTeamId;
    protected override QuestSubPresenterType BackTarget => QuestSubPresenterType.WorldRaidEventBossSelect;
    protected override QuestSubPresenterType BehindMembers => IsLending ? QuestSubPresenterType.WorldRaidEventTop : base.BehindMembers;

    protected override Teams CreateTeams() => new WorldRaidTeams(this, Root, IsLending ? 0 : Root.StageId);

    public override HistoryModel History() =>
        IsLending
            ? new(
                Presenter.Quest,
                Root.WayBackToEvent() with
                {
                    SelectListType = eSelectListType.Rental,
                    SelectRentalCharaIndex = Root.SelectRentalCharaIndex,
                }
            )
            : base.History();

    protected override async Task<QuestStageDetailResultEntity> FetchStage(StageChoice choice)
    {
        var request = new WorldRaidEventStageDetailRequest { stage_id = choice.StageId };
        return (await Fetch(ApiName.WorldRaidEventStageDetail, request)).result;
    }

    /// <summary>Turns off skipping for an unlocked stage, because the player has paid a ticket to fight it.</summary>
    protected override void OnChosen() => Stage.is_skip = IsReleased ? 0 : Stage.is_skip;

    public override Task ShowPanel(ISortie sortie)
    {
        ShowRelease(sortie, IsReleased);
        return Task.CompletedTask;
    }

    public override Task? Press(TeamTopButtonType button, ISortie sortie) =>
        button == TeamTopButtonType.CampRelese ? Release(sortie, ApiName.WorldRaidEventStageUnlock, Ticket) : base.Press(button, sortie);

    public override Task AfterSkip(BattleSkipResultEntity result, int runs, ISortie sortie) => sortie.ShowStage(Current);

    public override async Task Lend(int place, int unitId)
    {
        var request = new RentalUnitListUpdateRequestEntity
        {
            quest_id = Root.QuestId,
            no = place,
            unit_id = unitId,
        };
        var answer = await Fetch(ApiName.RentalUnitListUpdate, request);
        (Data as WorldRaidEventDataModel)?.RentalRewardData = answer.result;
    }
}
