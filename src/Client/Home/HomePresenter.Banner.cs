namespace VEM.Home;

// The banners.
public sealed partial class HomePresenter
{
    CancellationTokenSource? bannerScrollCancelSource;

    void InitializeRotationBanner() => view.InitializeBannerList(model.SubBannerList);

    void StartRotationBannerTimer() { }

    void SubscribeHomeBannerRP() { }

    void SubscribeHomeBanner() { }
}
