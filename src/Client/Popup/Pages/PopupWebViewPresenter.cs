namespace VEM.Popup;

/// <summary>Any page of the server. The popup opens while its page loads.</summary>
public class PopupWebViewPresenter : PopupPresenterBase
{
    protected virtual string PrefabPath => "Assets/Prefabs/Popup/Common/PopupWebView.prefab";

    public override async Task<Observable<IPopupData>?> Show(int idx, SceneObject parent, bool immediately = false)
    {
        if (await CreateView<PopupWebViewView>(PrefabPath, parent) is not { } page)
            return null;
        var shown = (IPopupWebViewModel)model;
        page.Initialize(new PopupData(idx, 0), model.ButtonIds, shown.SeNames);
        page.UpdateView(model).Forget();
        page.Setup(shown.Title, shown.URL).Forget();
        return await base.Show(idx, parent, immediately);
    }
}
