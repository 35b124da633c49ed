namespace VEM.Popup;

public interface IPopupSimpleTextModel : IPopupModel;

/// <summary>Says where a short text is shown.</summary>
public sealed class PopupSimpleTextModel(PopupLayer layer) : IPopupSimpleTextModel
{
    public PopupLayer Layer => layer;
    public int[] ButtonIds => [];
    public bool AutoHide => false;

    public void Dispose() { }
}
