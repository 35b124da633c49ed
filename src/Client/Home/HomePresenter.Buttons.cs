namespace VEM.Home;

// The screen's own buttons.
public sealed partial class HomePresenter
{
    void SubscribeOnClickHomeBtn() { }

    void SubscribeBtnRP() { }
}
