namespace VEM.Home;

// The menu's entries about the account: data link and serial codes.
public sealed partial class HomePresenter
{
    /// <summary>Lets the player set a password for another device.</summary>
    async Task OpenDataLinkAttentionPopup()
    {
        if ((await Ask<PopupDataLinkAttentionPresenter>(PopupDataLinkAttentionPresenter.CreateModel())).BtnId != DialogButton.Yes)
            return;
        var password = new PopupDataLinkPassSettingModel(PopupLayer.First, [0, 1], [Se.Cancel, Se.Cancel], autoHide: true);
        await Ask<PopupDataLinkPassSettingPresenter>(password);
    }

    /// <returns>False when the server has refused: the menu closes too.</returns>
    async Task<bool> OpenSerialcodePopup()
    {
        var code = new PopupSerialcodeModel(PopupLayer.First, [0, 1], [Se.Cancel, Se.Cancel], autoHide: true);
        IPopupData answer = await Ask<PopupSerialcodePresenter>(code);
        // The gifts may be coins or stones.
        HeaderController.Refresh();
        return answer.BtnId != (int)PopupSerialcodeButtons.Failed;
    }
}
