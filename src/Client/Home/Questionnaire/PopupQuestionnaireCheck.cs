namespace VEM.Home;

/// <summary>The popup that invites the player to a questionnaire.</summary>
public sealed class PopupQuestionnaireCheckModel(PopupLayer layer, PopupButton[] buttons, bool autoHide)
    : PopupModel(layer, buttons, autoHide)
{
    public string BodyText { get; private set; } = "";
    public string BannerId { get; private set; } = "";

    public void SetBodyText(string text) => BodyText = text;

    public void SetBannerId(string id) => BannerId = id;

    public string GetBannerPath() => $"Assets/AssetBundles/Sprites/Banner/LL/{BannerId}.png";
}

[FromTemplate]
public sealed class PopupQuestionnaireCheckView : PopupViewBase
{
    SpriteView banner = null!;
    VEMTextLabel bodyText = null!;

    public override async Task UpdateView(IModel model)
    {
        var invitation = (PopupQuestionnaireCheckModel)model;
        bodyText.SetText(invitation.BodyText);
        await base.UpdateView(model);
        await banner.UpdateRender(invitation.GetBannerPath());
    }
}

public sealed class PopupQuestionnaireCheckPresenter()
    : PopupPresenterBase<PopupQuestionnaireCheckModel, PopupQuestionnaireCheckView>(
        "Assets/Prefabs/Popup/Home/Questionnaire/PopupQuestionnaireCheckView.prefab"
    );
