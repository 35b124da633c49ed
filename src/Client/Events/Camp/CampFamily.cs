namespace VEM.Events;

/// <summary>The camp quest on the sortie screen. An item unlocks a boss, who can then be fought as long as challenges are left.</summary>
[QuestFamily(QuestCategory.Camp)]
public sealed class CampFamily(ActionPresenter owner, QuestRootModel root) : QuestFamily(owner, root)
{
    QuestCampStageDetailEntity Detail => (QuestCampStageDetailEntity)Stage;
    bool IsFree => Detail.is_challenge == 1;
    bool IsReleased => Detail.is_unlock.IsSet() || IsFree;
    UnlockCostItemEntity Ticket => OneOf(Detail.unlock_item_data);

    public override eTeamScreenType ScreenType => eTeamScreenType.Camp;
    public override TeamTopLowerButtonType LowerRow => TeamTopLowerButtonType.Camp;
    public override bool OffersBonusChoice => true;
    protected override SaveManager.Key SavedTeamKey => SaveManager.Key.CampSelectTeamId;
    protected override QuestSubPresenterType BackTarget => QuestSubPresenterType.Camp;

    public override SortieCost Cost =>
        IsFree ? SortieCost.Free
        : IsReleased ? SortieCost.Challenges(Detail.challenge_count)
        : SortieCost.Item(Ticket).FilledDaily();

    public override bool SkipCountsRentals => false;
    public override SkipPrice SkipPrice => SkipPrice.OfCampItem(Ticket.have_count, Ticket.illust_id);

    protected override Teams CreateTeams() => new CampTeams(this);

    protected override async Task<QuestStageDetailResultEntity> FetchStage(StageChoice choice)
    {
        var request = new QuestStageDetailRequestEntity { quest_id = choice.QuestId, stage_id = choice.StageId };
        return (await Fetch<QuestCampStageDetailRepostiry>(ApiName.CampStageDetail, request)).result;
    }

    public override Task ShowPanel(ISortie sortie)
    {
        ShowRelease(sortie, IsReleased);
        sortie.View.Layout.Show(SortiePart.ClearTeam, Detail.is_display_clear_team == 1);
        sortie.View.Layout.Show(SortiePart.AutoSale, Detail.is_display_clear_team == 0);
        return Task.CompletedTask;
    }

    public override Task? Press(TeamTopButtonType button, ISortie sortie) =>
        button switch
        {
            TeamTopButtonType.CampRelese => Release(sortie, ApiName.CampStageUnlock, Ticket),
            TeamTopButtonType.SoloRaidClearTeam => OpenClearTeamPopup(sortie),
            _ => base.Press(button, sortie),
        };

    public override Task AfterSkip(BattleSkipResultEntity result, int runs, ISortie sortie) => sortie.ShowStage(Current);
}
