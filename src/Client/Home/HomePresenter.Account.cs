namespace VEM.Home;

// The menu's entries about the account: data link, serial codes and terms.
public sealed partial class HomePresenter
{
    async Task OpenDataLinkAttentionPopup(IPopupData menu)
    {
        PopupDialogModel notice = PopupDataLinkAttentionPresenter.CreateModel();
        IPopupData answer = await Answer(await PopupController.Show<PopupDataLinkAttentionPresenter>(notice));
        if (answer.BtnId == 2)
            await OpenDataLinkInputPopup();
        BackToMenu(menu);
    }

    /// <summary>Lets the player set a password for another device.</summary>
    async Task OpenDataLinkInputPopup()
    {
        var password = new PopupDataLinkPassSettingModel(PopupLayer.First, [0, 1], ["SE_2004", "SE_2004"], true);
        await Answer(await PopupController.Show<PopupDataLinkPassSettingPresenter>(password));
    }

    async Task OpenSerialcodePopup(IPopupData menu)
    {
        var code = new PopupSerialcodeModel(PopupLayer.First, [0, 1], ["SE_2004", "SE_2004"], true);
        IPopupData answer = await Answer(await PopupController.Show<PopupSerialcodePresenter>(code));
        if (answer.BtnId == (int)PopupSerialcodeButtons.Failed)
            await CloseHomeMenu(menu);
        else
            BackToMenu(menu);
    }

    /// <summary>Shows the terms of use and the privacy policy again.</summary>
    async Task AgreePopup_menu(IPopupData menu)
    {
        var terms = new PopupConsentModel(PopupLayer.First, [0, 1], ["SE_2004", "SE_2004"], true) { TemplateName = "PopupConsentView_menu" };
        await Answer(await PopupController.Show<PopupConsentPresenter>(terms));
        BackToMenu(menu);
    }

    /// <summary>Waits for a popup's answer.</summary>
    async Task<IPopupData> Answer(Observable<IPopupData> answers)
    {
        IPopupData answer = await answers.FirstAsync();
        StopIfOver();
        return answer;
    }

    /// <summary>Ends what has waited for a popup or for the server while the player left the screen.</summary>
    void StopIfOver()
    {
        if (disposed || HttpClient.IsRestarting)
            throw new OperationCanceledException();
    }
}
