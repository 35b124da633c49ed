namespace VEM.Popup;

public interface IPopupHelpModel : IPopupModel
{
    string[] SeNames { get; }
}

public sealed class PopupHelpModel(PopupLayer layer, int[] buttons, string[] seNames, bool autoHide)
    : PopupModel(layer, buttons, seNames, autoHide),
        IPopupHelpModel;

public interface IPopupInformationModel : IPopupModel
{
    string[] SeNames { get; }
}

public sealed class PopupInformationModel(PopupLayer layer, int[] buttons, string[] seNames, bool autoHide)
    : PopupModel(layer, buttons, seNames, autoHide),
        IPopupInformationModel;
