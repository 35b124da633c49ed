namespace VEM.Home;

// The characters, and the way from place to place.
public sealed partial class HomePresenter
{
    void SubscribeScreenPositionRP() { }

    void SubscribeCharaRP() { }

    void SubscribeOnDragBackground() { }

    void SubscribeOnClickBackground() { }

    void SubscribeOnClickChara() { }
}
