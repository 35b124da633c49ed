using VEM.Rules.Battle;

namespace VEM.Events;

/// <summary>
/// A subdue event on the sortie screen: a normal stage, which costs tickets and can be boosted, or the free damage challenge.
/// </summary>
[QuestFamily(QuestCategory.SubdueEvent)]
public sealed class SubdueFamily(ActionPresenter owner, QuestRootModel root) : EventFamily<SubdueEventDataModel>(owner, root)
{
    public override eTeamScreenType ScreenType =>
        Data.IsDamageChallenge ? eTeamScreenType.ChallengeSubjugationEvent : eTeamScreenType.SubjugationEvent;
    public override TeamTopLowerButtonType LowerRow => Data.IsDamageChallenge ? TeamTopLowerButtonType.Camp : TeamTopLowerButtonType.Event;
    public override bool IsBonusOff => Data.IsDamageChallenge;
    public override bool OffersBonusChoice => !Data.IsDamageChallenge;

    int Boost => Data.IsDamageChallenge ? QuestEventBoostConvart.None : SubdueChoices.Boost;
    SortieCost PlainCost => SortieCost.Item(Stage.cost_item_data!).FilledDaily();
    int BoostedNeed => PlainCost.Need * QuestEventBoostConvart.GetCostFactor(Boost);

    public override SortieCost Cost =>
        Data.IsDamageChallenge
            ? SortieCost.Free
            : PlainCost with
            {
                Need = BoostedNeed,
                SkipNeed = PlainCost.Need,
                ShortageText = PlainCost.IsEnough
                    ? $"ボスチケットが足りません\nこのブーストには「{Stage.cost_item_data!.item_name}」が{BoostedNeed}枚いります"
                    : PlainCost.ShortageText,
            };

    protected override async Task<QuestStageDetailResultEntity> FetchStage(StageChoice choice)
    {
        var request = new QuestStageDetailRequestEntity { quest_id = choice.QuestId, stage_id = choice.StageId };
        return (await Fetch<SubdueEventStageDetailRepository>(ApiName.SubdueEventStageDetail, request)).result;
    }

    protected override void FillStart(BattleStartRequestEntity request, bool isPractice) => request.boost_setting = Boost;

    public override Task ShowPanel(ISortie sortie)
    {
        ShowBoost(sortie);
        return ShowDamagePanel(sortie);
    }

    public override Task? Press(TeamTopButtonType button, ISortie sortie) =>
        button == TeamTopButtonType.Boost ? OpenBoostPopup(sortie) : base.Press(button, sortie);

    /// <summary>Fetches the stage again, because its details contain the number of tickets that are left.</summary>
    public override Task AfterSkip(BattleSkipResultEntity result, int runs, ISortie sortie) => sortie.ShowStage(Current);

    async Task OpenBoostPopup(ISortie sortie)
    {
        var popup = new PopupEventBoostModel(Boost, PlainCost);
        await Ask<PopupEventBoostPresenter>(popup);
        SubdueChoices.Boost = popup.BoostNum;
        ShowBoost(sortie);
        sortie.Redraw();
    }

    void ShowBoost(ISortie sortie)
    {
        bool isOn = QuestEventBoostConvart.GetBoostType(Boost) > 0;
        ButtonWrapper button = sortie.View.GetBtn(TeamTopButtonType.Boost);
        button.UpdateText(isOn ? "BOOST ON" : "BOOST OFF");
        button.UpdateBadge(isOn);
        button.UpdateBadeText($"×{Boost}");
    }
}
