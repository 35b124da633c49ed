namespace VEM.Home;

// The present box.
public sealed partial class HomePresenter
{
    /// <param name="immediately">Without its motion, for a screen that is still covered.</param>
    Task OpenPresentBoxPopup(int tabId, bool immediately) => TestMessage();
}
