namespace VEM.Title;

/// <summary>What the player types on the other device.</summary>
public sealed class PopupDataLinkPassCheckModel(PopupLayer layer, PopupButton[] buttons, bool autoHide)
    : PopupModel(layer, buttons, autoHide)
{
    public string PlayerId { get; init; } = "";
    public string Password { get; init; } = "";
}
