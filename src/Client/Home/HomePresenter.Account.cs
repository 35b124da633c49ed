namespace VEM.Home;

// The menu's entries about the account: data link, gift codes and terms.
public sealed partial class HomePresenter
{
    Task OpenDataLinkAttentionPopup(IPopupData menu) => TestMessage(view, () => BackToMenu(menu));

    Task OpenSerialcodePopup(IPopupData menu) => TestMessage(view, () => BackToMenu(menu));

    Task AgreePopup_menu(IPopupData menu) => TestMessage(view, () => BackToMenu(menu));
}
