namespace VEM.Popup;

/// <summary>The common data of most popups.</summary>
/// <param name="buttons">In the order of the template's <c>btns</c>.</param>
/// <param name="autoHide">Whether any answer closes the popup before its caller hears it.</param>
public abstract class PopupModel(PopupLayer layer, PopupButton[] buttons, bool autoHide) : IPopupModel
{
    public PopupLayer Layer => layer;
    public int[] ButtonIds { get; } = [.. buttons.Select(button => button.Id)];

    /// <summary>The sound of each button, by position.</summary>
    public string[] SeNames { get; } = [.. buttons.Select(button => button.Sound)];
    public bool AutoHide => autoHide;

    public virtual void Dispose() => GC.SuppressFinalize(this);
}
