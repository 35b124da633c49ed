namespace VEM.Home;

public sealed class PopupQuestionnaireCheckView : PopupViewBase
{
    [FromTemplate]
    SpriteView banner = null!;

    [FromTemplate]
    VEMTextLabel bodyText = null!;

    public override async Task UpdateView(IModel model)
    {
        var invitation = (PopupQuestionnaireCheckModel)model;
        bodyText.SetText(invitation.BodyText);
        await base.UpdateView(model);
        await banner.UpdateRender(invitation.GetBannerPath());
    }

    public override void Dispose()
    {
        base.Dispose();
        banner.Dispose();
    }
}
