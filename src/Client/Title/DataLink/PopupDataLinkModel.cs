namespace VEM.Title;

public enum IPopupDataLinkModelButtons
{
    Close = 0,
    NO = 1,

    /// <summary>The player has found the account and wants it on this device.</summary>
    Link = 2,
}

/// <summary>The account that the player wants on this device, as typed.</summary>
public sealed class PopupDataLinkModel(PopupLayer layer, PopupButton[] buttons, bool autoHide) : PopupModel(layer, buttons, autoHide)
{
    public string PlayerId { get; private set; } = "";
    public string Password { get; private set; } = "";

    public void SetPlayerId(string id) => PlayerId = id;

    public void SetPassword(string pass) => Password = pass;

    public bool IsLimitPassword() => LinkPasswordRule.IsLimitPassword(Password);
}
