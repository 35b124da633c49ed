namespace VEM.Home;

// The jukebox.
public sealed partial class HomePresenter
{
    void SubscribeOnClickJukebox() { }

    /// <param name="onClose">Lets the screen, or the menu, answer again.</param>
    Task OpenJukeboxPopup(Action onClose) => TestMessage(view, onClose);
}
