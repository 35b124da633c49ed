namespace VEM.Home;

// The menu and where it leads.
public sealed partial class HomePresenter
{
    /// <param name="immediately">Without its motion, for a screen that is still covered.</param>
    Task OpenHomeMenuPopup(bool immediately) => TestMessage(view);
}
