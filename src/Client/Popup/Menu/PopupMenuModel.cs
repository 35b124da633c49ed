namespace VEM.Popup;

public interface IPopupMenuModel : IPopupModel
{
    string[] SeNames { get; }
}

/// <summary>A grid of buttons: the title's menu and the home's.</summary>
public sealed class PopupMenuModel(PopupLayer layer, int[] buttonIds, string[] seNames, bool autoHide)
    : PopupModel(layer, buttonIds, seNames, autoHide),
        IPopupMenuModel;
