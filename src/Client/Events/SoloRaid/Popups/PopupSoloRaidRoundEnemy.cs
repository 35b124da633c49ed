namespace VEM.Events;

public sealed class PopupSoloRaidRoundEnemyView : ScrollingPopupView
{
    [FromTemplate]
    PopupStageListView roundEnemyListView = null!;

    public override Task UpdateView(IModel model)
    {
        roundEnemyListView.UpdateList(((PopupSoloRaidRoundEnemyModel)model).WaveEnemyListModel);
        FitWindow(roundEnemyListView.List);
        return base.UpdateView(model);
    }
}
