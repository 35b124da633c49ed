namespace VEM.Home;

// The header's icons that only the home screen has.
public sealed partial class HomePresenter
{
    void SubscribeOnClickBeginnerMissionBtn() { }

    void SubscribeOnClickRecomendBtn() { }

    void SubscriveOnClickPopuplarityBtn() { }

    void SubscribeOnClickSeasonPass() { }
}
