namespace VEM.Home;

/// <summary>Invites the player to a questionnaire.</summary>
public sealed class PopupQuestionnaireCheckModel(PopupLayer layer, PopupButton[] buttons, bool autoHide)
    : PopupModel(layer, buttons, autoHide)
{
    public string BodyText { get; private set; } = "";
    public string BannerId { get; private set; } = "";

    public void SetBodyText(string text) => BodyText = text;

    public void SetBannerId(string id) => BannerId = id;

    public string GetBannerPath() => $"Assets/AssetBundles/Sprites/Banner/LL/{BannerId}.png";
}
