namespace VEM.Items;

/// <summary>Asks how often a pack is to be used.</summary>
public sealed class PopupUseGroupItemPresenter : PopupPresenterBase
{
    const string TemplatePath = "Assets/Prefabs/Popup/GroupItem/PopupItemUse.prefab";

    new PopupUseGroupItemModel model => (PopupUseGroupItemModel)base.model;
    new PopupUseGroupItemView view => (PopupUseGroupItemView)base.view;

    public override async Task<Observable<IPopupData>?> Show(int idx, SceneObject parent, bool immediately = false)
    {
        if (await CreateView<PopupUseGroupItemView>(TemplatePath, parent) is null)
            return null;
        view.Initialize(new PopupData(idx, 0), model.ButtonIds, model.SeNames);
        await view.UpdateView(model);
        On(view.OnClickCalc, Step, Se.Select);
        return await base.Show(idx, parent, immediately);
    }

    void Step(StepCountBtn button)
    {
        model.Step(button);
        view.UpdateCount(model.UseCount, model.MaxUseCount);
    }
}
