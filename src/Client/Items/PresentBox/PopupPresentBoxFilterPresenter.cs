namespace VEM.Items;

/// <summary>Lets the player choose the kinds of presents that a tab shows.</summary>
public sealed class PopupPresentBoxFilterPresenter : PopupPresenterBase
{
    const string TemplatePath = "Assets/Prefabs/Popup/Home/PresentBox/PopupPresentBoxFilterView.prefab";

    new PopupPresentBoxFilterModel model => (PopupPresentBoxFilterModel)base.model;

    public override async Task<Observable<IPopupData>?> Show(int idx, SceneObject parent, bool immediately = false)
    {
        if (await CreateView<PopupPresentBoxFilterView>(TemplatePath, parent) is not { } kinds)
            return null;
        kinds.Initialize(new PopupData(idx, 0), model.ButtonIds, model.SeNames);
        kinds.Filter.Offer(PopupPresentBoxFilterModel.Kinds);
        kinds.Filter.Show(model.FilterValues);
        On(kinds.Filter.OnChange, row => model.FilterValues = row.Apply(model.FilterValues), Se.Select);
        return await base.Show(idx, parent, immediately);
    }
}
