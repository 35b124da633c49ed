namespace VEM.Popup;

public interface IPopupModel : IDisposable
{
    PopupLayer Layer { get; }
    int[] ButtonIds { get; }
    bool AutoHide { get; }
}
