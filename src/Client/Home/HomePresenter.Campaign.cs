/*
 * Stops the header button's animation and shows the model's campaigns in a popup. Only the select
 * button leads on: the chosen campaign's move type and value then decide which transition is
 * followed.
 */
namespace VEM.Home;

// The campaigns, behind the header's button.
public sealed partial class HomePresenter
{
    async Task OpenCampaignPopup()
    {
        HeaderController.UpdateCampaignAnim(false);
        var popup = new PopupCampaignModel(PopupLayer.First, [0, 1], [Se.Cancel, Se.Cancel], autoHide: true);
        popup.InjectData(model.CampaignModels);
        if ((await Ask<PopupCampaignPresenter>(popup)).BtnId != (int)PopupCampaignButtons.CampaignSelect)
            return;
        ICampaignModel campaign = popup.GetSelectedCampaignModel();
        await Follow(SceneTransition.GetSceneTransition(Presenter.Home, campaign.MoveType, campaign.MoveValue, 0, 0, 0));
    }
}
