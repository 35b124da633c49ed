namespace VEM.Popup;

/// <summary>The help pages. The popup opens while its page loads.</summary>
public sealed class PopupHelpPresenter()
    : PopupPresenterBase<PopupHelpModel, PopupHelpView>("Assets/Prefabs/Popup/Common/PopupHelpView.prefab")
{
    protected override Task Setup(PopupHelpModel model, PopupHelpView help)
    {
        help.Setup().Forget();
        return help.UpdateView(model);
    }
}
