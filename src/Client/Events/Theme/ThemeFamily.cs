namespace VEM.Events;

/// <summary>A theme event on the sortie screen.</summary>
[QuestFamily(QuestCategory.ThemeEvent)]
public sealed class ThemeFamily(ActionPresenter owner, QuestRootModel root) : EventFamily<ThemeEventDataModel>(owner, root)
{
    public override eTeamScreenType ScreenType => Data.IsDamageChallenge ? eTeamScreenType.ChallengeThemeEvent : eTeamScreenType.ThemeEvent;
    public override bool OffersBonusChoice => true;

    protected override Teams CreateTeams() => new ThemeTeams(this, Data);

    protected override async Task<QuestStageDetailResultEntity> FetchStage(StageChoice choice)
    {
        var request = new QuestStageDetailRequestEntity { quest_id = choice.QuestId, stage_id = choice.StageId };
        return (await Fetch<ThemeEventStageDetailRepository>(ApiName.ThemeEventStageDetail, request)).result;
    }

    public override Task ShowPanel(ISortie sortie)
    {
        sortie.View.Layout.Show(SortiePart.AutoSale);
        sortie.View.Layout.Show(SortiePart.Conditions);
        return ShowDamagePanel(sortie);
    }

    public override Task? Press(TeamTopButtonType button, ISortie sortie) =>
        button == TeamTopButtonType.ThemeChara
            ? Ask<PopupEventThemeCharaListPresenter>(new PopupEventThemeCharaListModel(Data))
            : base.Press(button, sortie);
}
