namespace VEM.Home;

// Who stands on the screen.
public sealed partial class HomePresenter
{
    Task OpenFavoritePopup(IPopupData menu) => TestMessage(view, () => BackToMenu(menu));
}
