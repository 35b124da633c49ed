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

/// <summary>Lists a floor's enemies. Tapping one opens its details.</summary>
public sealed class PopupFinisEnemyPresenter()
    : PopupPresenterBase<PopupFinisEnemyDetailModel, PopupFinisEnemyView>("Assets/Prefabs/Popup/Quest/Tower/PopupFinisEnemy.prefab")
{
    protected override Task Setup(PopupFinisEnemyDetailModel model, PopupFinisEnemyView view)
    {
        On(
            view.Enemies.OnClickList,
            touch => Ask<PopupEnemyDetailPresenter>(new PopupEnemyDetailModel(model.Enemies[touch.Id])),
            Se.Select
        );
        return view.UpdateView(model);
    }
}
