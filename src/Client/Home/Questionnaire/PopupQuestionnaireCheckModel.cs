namespace VEM.Home;

/// <summary>Invites the player to a questionnaire.</summary>
public sealed class PopupQuestionnaireCheckModel(PopupLayer layer, int[] buttonIds, string[] seNames, bool autoHide)
    : PopupModel(layer, buttonIds, seNames, autoHide)
{
    public string BodyText { get; private set; } = "";
    public string BannerId { get; private set; } = "";

    public void SetBodyText(string text) => BodyText = text;

    public void SetBannerId(string id) => BannerId = id;

    public string GetBannerPath() => $"Assets/AssetBundles/Sprites/Banner/LL/{BannerId}.png";
}
