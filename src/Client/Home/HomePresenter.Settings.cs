namespace VEM.Home;

// The settings, and the way back to the title.
public sealed partial class HomePresenter
{
    Task OpenSettingsPopup(IPopupData menu) => TestMessage(view, () => BackToMenu(menu));
}
