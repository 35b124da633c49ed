namespace VEM.Popup;

public interface IPopupHelpModel : IPopupModel
{
    string[] SeNames { get; }
}

public sealed class PopupHelpModel(PopupLayer layer, PopupButton[] buttons, bool autoHide)
    : PopupModel(layer, buttons, autoHide),
        IPopupHelpModel;

public interface IPopupInformationModel : IPopupModel
{
    string[] SeNames { get; }
}

public sealed class PopupInformationModel(PopupLayer layer, PopupButton[] buttons, bool autoHide)
    : PopupModel(layer, buttons, autoHide),
        IPopupInformationModel;
