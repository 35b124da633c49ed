namespace VEM.Home;

// Help, support and information.
public sealed partial class HomePresenter
{
    /// <param name="onClose">Runs when the page has closed; the screen answers again before.</param>
    Task OpenInfomation(Component view, Action? onClose) => TestMessage(view, onClose);

    Task HelpPopup(IPopupData menu) => TestMessage(view, () => BackToMenu(menu));

    Task SupportAction(IPopupData menu) => TestMessage(view, () => BackToMenu(menu));
}
