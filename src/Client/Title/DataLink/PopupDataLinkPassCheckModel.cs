namespace VEM.Title;

/// <summary>What the player types on the other device.</summary>
public sealed class PopupDataLinkPassCheckModel(PopupLayer layer, int[] buttonIds, string[] seNames, bool autoHide)
    : PopupModel(layer, buttonIds, seNames, autoHide)
{
    public string PlayerId { get; init; } = "";
    public string Password { get; init; } = "";
}
