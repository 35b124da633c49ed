namespace VEM.Popup;

/// <summary>The player's notices. The popup opens when its page is there.</summary>
public sealed class PopupInformationPresenter : PopupPresenterBase
{
    public override async Task<Observable<IPopupData>?> Show(int idx, SceneObject parent, bool immediately = false)
    {
        if (await CreateView<PopupInformationView>("Prefab/Popup/Common/PopupInformationView", parent) is not { } news)
            return null;
        news.Initialize(new PopupData(idx, 0), model.ButtonIds, ((IPopupInformationModel)model).SeNames);
        news.UpdateView(model).Forget();
        await news.Setup();
        return disposed ? null : await base.Show(idx, parent, immediately);
    }
}
