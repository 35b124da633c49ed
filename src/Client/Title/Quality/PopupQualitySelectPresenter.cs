namespace VEM.Title;

/// <summary>Asks how fine the game's pictures shall be.</summary>
public sealed class PopupQualitySelectPresenter : PopupPresenterBase
{
    public override async Task<Observable<IPopupData>?> Show(int idx, SceneObject parent, bool immediately = false)
    {
        if (await CreateView<PopupQualitySelectView>("Prefab/Popup/Title/PopupQualitySelectView", parent) is not { } choice)
            return null;
        var quality = (PopupQualitySelectModel)model;
        choice.Initialize(new PopupData(idx, 0), model.ButtonIds, quality.SeNames);
        choice.UpdateView(model).Forget();
        choice.OnSelectChange.Subscribe(quality.SetData);
        return await base.Show(idx, parent, immediately);
    }
}
