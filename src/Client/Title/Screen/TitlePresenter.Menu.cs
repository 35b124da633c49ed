/*
 * Shows the title's menu and runs what its buttons stand for. OnClickMenuBtn builds the menu and
 * handles each press in a callback, which gets the matching task from OpenEntry and awaits it.
 */
namespace VEM.Title;

// The title's menu. It stays open behind the popups that its buttons open.
public sealed partial class TitlePresenter
{
    Task OnClickMenuBtn()
    {
        // The buttons come from the enum's values, so a new value also adds a button. Values up to
        // CloseBtn get the cancel sound, higher ones the select sound.
        var menu = new PopupMenuModel(
            PopupLayer.First,
            [
                .. Enum.GetValues<PopupTitleMenuModelButtons>()
                    .Select(id => new PopupButton((int)id, id <= PopupTitleMenuModelButtons.CloseBtn ? Se.Cancel : Se.Select)),
            ],
            autoHide: false
        );
        return ShowWhile<PopupTitleMenuPresenter>(menu, async pressed =>
        {
            // A value without its own case in OpenEntry, such as CloseBtn, gives null and so ends
            // the menu.
            if (OpenEntry((PopupTitleMenuModelButtons)pressed.BtnId) is not { } entry)
                return false;
            // Wait for the entry to finish before the menu takes another press.
            await entry;
            return true;
        });
    }

    /// <returns>A task that ends when the menu can be used again; null if the button closes the menu.</returns>
    Task? OpenEntry(PopupTitleMenuModelButtons button) =>
        button switch
        {
            PopupTitleMenuModelButtons.Infomation => OpenInfomationPopup(),
            PopupTitleMenuModelButtons.CashClear => CashClearAction(),
            PopupTitleMenuModelButtons.Support => GameManager.Instance.KavSDKManager.OpenInquiry(),
            PopupTitleMenuModelButtons.AccountDelete => OpenAccountDelete(),
            PopupTitleMenuModelButtons.Agreement => AgreePopup_menu(),
            _ => null,
        };

    Task OpenInfomationPopup() =>
        Ask<PopupInformationPresenter>(
            new PopupInformationModel(PopupLayer.First, PopupButtons.Cross, autoHide: false) { IsAskedFor = true },
            immediately: true
        );

    Task AgreePopup_menu() => Ask<PopupConsentPresenter>(PopupConsentModel.ToReadAgain());
}
