namespace VEM.Quest;

public sealed class PopupFinisEnemyView : ScrollingPopupView
{
    [FromTemplate]
    public PopupStageListView Enemies { get; private set; } = null!;

    public override Task UpdateView(IModel model)
    {
        Enemies.UpdateList(((PopupFinisEnemyDetailModel)model).EnemyListModel);
        FitWindow(Enemies.List);
        return base.UpdateView(model);
    }
}
