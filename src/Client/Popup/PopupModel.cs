namespace VEM.Popup;

/// <summary>What most popups are opened with, besides what they show.</summary>
public abstract class PopupModel(PopupLayer layer, int[] buttonIds, string[] seNames, bool autoHide) : IPopupModel
{
    public PopupLayer Layer => layer;
    public int[] ButtonIds => buttonIds;

    /// <summary>The sound of each button, by position.</summary>
    public string[] SeNames => seNames;
    public bool AutoHide => autoHide;

    public virtual void Dispose() => GC.SuppressFinalize(this);
}
