namespace VEM.Events;

/// <summary>A story event on the sortie screen. Its bosses cost tickets, and no characters have a bonus against them.</summary>
[QuestFamily(QuestCategory.StoryEvent)]
public sealed class StoryEventFamily(ActionPresenter owner, QuestRootModel root) : EventFamily<StoryEventDataModel>(owner, root)
{
    bool IsBoss => Data.Tab == StoryEventTab.Boss;

    public override eTeamScreenType ScreenType => eTeamScreenType.StoryEvent;
    public override SortieCost Cost =>
        IsBoss ? SortieCost.Item(Stage.cost_item_data).From("ノーマルとハードのステージで手に入ります") : base.Cost;
    public override bool IsBonusOff => IsBoss;
    public override bool OffersBonusChoice => !IsBoss;
    protected override ApiName StageEndpoint => ApiName.StoryEventStageDetail;

    public override Task ShowPanel(ISortie sortie)
    {
        sortie.View.Layout.Show(SortiePart.AutoSale, !IsBoss);
        sortie.View.Layout.Show(SortiePart.SpecialAttack, !IsBoss);
        return Task.CompletedTask;
    }

    public override Task AfterSkip(BattleSkipResultEntity result, int runs, ISortie sortie) => sortie.ShowStage(Current);
}
