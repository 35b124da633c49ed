namespace VEM.Home;

// The campaigns, behind the header's button.
public sealed partial class HomePresenter
{
    void SubscribeOnClickCampaignBtn()
    {
        HeaderController.OnClickCampaignBtn.Subscribe(_ => OpenCampaignPopup().Forget()).AddTo(disposer);
        HeaderController.OnEnterCampaignBtn.Subscribe(_ => HeaderController.UpdateCampaignAnim(true)).AddTo(disposer);
        HeaderController.OnnExitCampaignBtn.Subscribe(_ => HeaderController.UpdateCampaignAnim(false)).AddTo(disposer);
    }

    async Task OpenCampaignPopup()
    {
        HeaderController.UpdateCampaignAnim(false);
        PlaySe("SE_2002");
        var popup = new PopupCampaignModel(PopupLayer.First, [0, 1], ["SE_2004", "SE_2004"], true);
        popup.InjectData(model.CampaignModels);
        if (await Ask<PopupCampaignPresenter>(popup) == (int)PopupCampaignButtons.CampaignSelect)
            await OnClickSelectCampaign(popup.GetSelectedCampaignModel());
        else
            SubscribeTriggers(view);
    }

    Task OnClickSelectCampaign(ICampaignModel campaign)
    {
        PresenterModel next = SceneTransition.GetSceneTransition(Presenter.Home, campaign.MoveType, campaign.MoveValue, 0, 0, 0);
        return Leave(next, CreateHeaderHistoryModel());
    }
}
