/*
 * Creates the help view, gives it its button ids and sounds, and starts its update and page load
 * before the base class shows it.
 */
namespace VEM.Popup;

/// <summary>The help pages. The popup opens while its page loads.</summary>
public sealed class PopupHelpPresenter : PopupPresenterBase
{
    const string PrefabPath = "Assets/Prefabs/Popup/Common/PopupHelpView.prefab";

    public override async Task<Observable<IPopupData>?> Show(int idx, SceneObject parent, bool immediately = false)
    {
        if (await CreateView<PopupHelpView>(PrefabPath, parent) is not { } help)
            return null;
        help.Initialize(new PopupData(idx, 0), model.ButtonIds, ((IPopupHelpModel)model).SeNames);
        // Neither task is awaited, so base.Show can start before they end.
        help.UpdateView(model).Forget();
        help.Setup().Forget();
        return await base.Show(idx, parent, immediately);
    }
}
