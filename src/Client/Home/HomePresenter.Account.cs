namespace VEM.Home;

// The menu's entries about the account: data link, serial codes and terms.
public sealed partial class HomePresenter
{
    async Task OpenDataLinkAttentionPopup(IPopupData menu)
    {
        if (await Ask<PopupDataLinkAttentionPresenter>(PopupDataLinkAttentionPresenter.CreateModel()) == 2)
            await OpenDataLinkInputPopup();
        BackToMenu(menu);
    }

    /// <summary>Lets the player set a password for another device.</summary>
    Task OpenDataLinkInputPopup() =>
        Ask<PopupDataLinkPassSettingPresenter>(new PopupDataLinkPassSettingModel(PopupLayer.First, [0, 1], ["SE_2004", "SE_2004"], true));

    async Task OpenSerialcodePopup(IPopupData menu)
    {
        var code = new PopupSerialcodeModel(PopupLayer.First, [0, 1], ["SE_2004", "SE_2004"], true);
        if (await Ask<PopupSerialcodePresenter>(code) == (int)PopupSerialcodeButtons.Failed)
            await CloseHomeMenu(menu);
        else
            BackToMenu(menu);
    }

    /// <summary>Shows the terms of use and the privacy policy again.</summary>
    async Task AgreePopup_menu(IPopupData menu)
    {
        var terms = new PopupConsentModel(PopupLayer.First, [0, 1], ["SE_2004", "SE_2004"], true)
        {
            TemplateName = "PopupConsentView_menu",
        };
        await Ask<PopupConsentPresenter>(terms);
        BackToMenu(menu);
    }
}
