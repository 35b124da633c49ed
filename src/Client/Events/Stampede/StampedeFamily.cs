namespace VEM.Events;

/// <summary>
/// A stampede on the sortie screen. Normal stages can cost the event's item, the guerrilla boss costs nothing, and a skip can make the boss
/// appear.
/// </summary>
[QuestFamily(QuestCategory.StampedeEvent)]
public sealed class StampedeFamily(ActionPresenter owner, QuestRootModel root) : EventFamily<StampedeEventDataModel>(owner, root)
{
    public override eTeamScreenType ScreenType => eTeamScreenType.StampedeEvent;
    public override bool IsBonusOff => true;
    public override SortieCost Cost =>
        Stage.cost_item_data.item_id > 0 ? SortieCost.Item(Stage.cost_item_data).FilledDaily() : SortieCost.Free;
    public override SkipPrice SkipPrice => SkipPrice.Of(Stage, SkipData, Root.ChallengeCost, itemText: "アイテム");
    protected override ApiName StageEndpoint => ApiName.StampedeEventStageDetail;

    public override Task ShowPanel(ISortie sortie)
    {
        sortie.View.Layout.Show(SortiePart.Conditions, isShown: false);
        return base.ShowPanel(sortie);
    }

    public override async Task AfterSkip(BattleSkipResultEntity result, int runs, ISortie sortie)
    {
        Stage.cost_item_data.have_count -= Stage.cost_item_data.cost_count * (runs - result.cancel_skip_count);
        Stage.skip_data!.have_count = Stage.cost_item_data.have_count;
        await base.AfterSkip(result, runs, sortie);
        sortie.Redraw();
        if (result.valid_popup < 1)
            return;
        Data.IsAnimation = true;
        using IDisposable quiet = HoldBackNotices();
        await sortie.View.PlayWarning().WaitAsync(Gone);
        await Ask<PopupStampedeBossArrivalPresenter>(new PopupStampedeBossArrivalModel(Data.EventId, result.cancel_skip_count));
        sortie.View.OffWarning();
    }
}
