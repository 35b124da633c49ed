namespace VEM.Home;

// The campaigns.
public sealed partial class HomePresenter
{
    void SubscribeOnClickCampaignBtn() { }
}
