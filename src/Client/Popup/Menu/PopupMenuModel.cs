namespace VEM.Popup;

public interface IPopupMenuModel : IPopupModel
{
    string[] SeNames { get; }
}

/// <summary>A grid of buttons: the title's menu and the home's.</summary>
public sealed class PopupMenuModel(PopupLayer layer, PopupButton[] buttons, bool autoHide)
    : PopupModel(layer, buttons, autoHide),
        IPopupMenuModel;
