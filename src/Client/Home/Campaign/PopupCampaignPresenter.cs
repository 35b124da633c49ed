namespace VEM.Home;

/// <summary>
/// Lists the campaigns that run now. A touch of one that leads somewhere closes the popup, and its opener goes there; one that is
/// locked says what is missing.
/// </summary>
public sealed class PopupCampaignPresenter()
    : PopupPresenterBase<PopupCampaignModel, PopupCampaignView>("Assets/Prefabs/Popup/Home/Campaign/PopupCampaign.prefab")
{
    protected override async Task Setup(PopupCampaignModel model, PopupCampaignView campaigns)
    {
        await campaigns.UpdateView(model);
        On(campaigns.OnUnitClick, row => OnClickRow(row.Id));
    }

    Task OnClickRow(int id)
    {
        var campaign = (ICampaignModel)model.CampaignModels.ListItems[id];
        if (!campaign.IsReleaseContents)
            return ShowCondition(campaign);
        PlaySe(Se.Select);
        model.SetSelectedCampaignIndex(id);
        Answer((int)PopupCampaignButtons.CampaignSelect);
        return Task.CompletedTask;
    }

    async Task ShowCondition(ICampaignModel campaign)
    {
        view.BtnInteraptable(false);
        var notice = new PopupSimpleTextModel(PopupLayer.First);
        await PopupController.Show_SimpleText(notice, immediately: false, campaign.ContentsUnlockConditionText, 2);
        StopIfOver();
        view.BtnInteraptable(true);
    }
}
