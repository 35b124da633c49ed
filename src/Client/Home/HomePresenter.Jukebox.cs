namespace VEM.Home;

// The jukebox.
public sealed partial class HomePresenter
{
    void SubscribeOnClickJukebox() { }
}
