namespace VEM.Popup;

/// <summary>Keeps taps on a popup that has just closed from what was behind it: the screens, the header and the footer.</summary>
public sealed class PopupGate : Component, IPressGate
{
    bool IPressGate.Admits(SceneObject hit) => !PopupController.IsForPopup;
}
