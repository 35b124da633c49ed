/*
 * Shows the help page in a popup: the view loads the page, and the presenter starts this load and
 * updates the view from the model.
 */
namespace VEM.Popup;

public interface IPopupHelpModel : IPopupModel
{
    string[] SeNames { get; }
}

public sealed class PopupHelpModel(PopupLayer layer, PopupButton[] buttons, bool autoHide)
    : PopupModel(layer, buttons, autoHide),
        IPopupHelpModel;

public sealed class PopupHelpView : PopupPageView
{
    public Task Setup() => LoadPage(HttpClient.GetApiURL(ApiName.HelpViewPath), isShow: true);
}

/// <summary>The help pages. The popup opens while its page loads.</summary>
public sealed class PopupHelpPresenter()
    : PopupPresenterBase<PopupHelpModel, PopupHelpView>("Assets/Prefabs/Popup/Common/PopupHelpView.prefab")
{
    protected override Task Setup(PopupHelpModel model, PopupHelpView help)
    {
        // Not awaited, so Setup ends with UpdateView alone, and a slow page doesn't hold up the
        // popup.
        help.Setup().Forget();
        return help.UpdateView(model);
    }
}
