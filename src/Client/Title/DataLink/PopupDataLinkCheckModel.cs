/*
 * Carries the id, name and level of an account to the confirming popup; they can only be set while
 * the object is initialised.
 */
namespace VEM.Title;

public enum IPopupDataLinkCheckModelButtons
{
    Close = 0,
    NO = 1,
    YES = 2,
}

/// <summary>Whose account the server has found.</summary>
public sealed class PopupDataLinkCheckModel(PopupLayer layer, PopupButton[] buttons, bool autoHide) : PopupModel(layer, buttons, autoHide)
{
    public string PlayerId { get; init; } = "";
    public string PlayerName { get; init; } = "";
    public string PlayerLevel { get; init; } = "";
}
