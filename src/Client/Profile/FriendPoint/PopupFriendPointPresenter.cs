namespace VEM.Profile;

public sealed class PopupFriendPointPresenter : PopupPresenterBase
{
    const string TemplatePath = "Assets/Prefabs/Popup/Friend/PopupFriendPointView.prefab";

    public override async Task<Observable<IPopupData>?> Show(int idx, SceneObject parent, bool immediately = false)
    {
        if (await CreateView<PopupFriendPointView>(TemplatePath, parent) is not { } earned)
            return null;
        earned.Initialize(new PopupData(idx, 0), model.ButtonIds, ((PopupFriendPointModel)model).SeNames);
        earned.UpdateView(model).Forget();
        return await base.Show(idx, parent, immediately);
    }
}
