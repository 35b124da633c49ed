/*
 * Advances the banner carousel on a timer and turns a clicked banner or a chosen campaign into a
 * web page, a popup or a change of screen. TurnUnless starts the loop or cancels it through the
 * shared operation. Both banners and campaigns end in Follow when they lead to a screen.
 */
namespace VEM.Home;

/// <summary>The banner carousel, which advances by itself unless the player holds it, and the popup with the campaigns.</summary>
sealed class HomeBanners(HomePresenter home, HomeModel model, HomeView view) : ActionPart(home)
{
    readonly LatestOperation turning = new();

    public void TurnUnless(bool isHeld)
    {
        if (isHeld)
            turning.Cancel();
        else
            Turn(turning.Begin(Gone)).Forget();
    }

    async Task Turn(CancellationToken stop)
    {
        // The loop has no exit of its own and relies on the token to break off the wait.
        while (true)
        {
            await Clock.Delay(TimeSpan.FromSeconds(view.HomeBannerWaitTime), stop);
            view.ScrollMoveNext(true);
        }
    }

    public async Task OnClickBanner(CustomEventData click)
    {
        if (click is not CustomEventListContentData { ListItem: HomeBannerModel banner })
            return;
        // The order decides: a banner with a URL opens its page even while its content is locked,
        // and the unlock check precedes every move within the game.
        if (banner.URL.Length > 0)
            Application.OpenPage(banner.URL);
        else if (!banner.IsRelease)
        {
            PlaySe(Se.Go);
            OpenSimplePopup(banner.UnlockText);
        }
        else if (banner.MoveType == (int)MoveType.Questionnaire)
            await new HomeQuestionnaires(home, model).OpenQuestionnaireCheckPopup(banner.MoveValue);
        else
        {
            PlaySe(Se.Go);
            await Follow(SceneTransition.GetSceneTransition(Presenter.Home, banner.MoveType, banner.MoveValue, 0, banner.MoveValue2, 0));
        }
    }

    /// <summary>
    /// A link to the home screen needs no move, because the player is already there.
    /// </summary>
    Task Follow(PresenterModel link) =>
        link.Presenter == Presenter.Home ? Task.CompletedTask : home.GoTo(link, home.CreateHeaderHistoryModel());

    public async Task OpenCampaignPopup()
    {
        HeaderController.UpdateCampaignAnim(false);
        var popup = new PopupCampaignModel(PopupLayer.First, PopupButtons.CrossAndClose, autoHide: true);
        popup.InjectData(model.CampaignModels);
        if ((await Ask<PopupCampaignPresenter>(popup)).BtnId != (int)PopupCampaignButtons.CampaignSelect)
            return;
        ICampaignModel campaign = popup.GetSelectedCampaignModel();
        await Follow(SceneTransition.GetSceneTransition(Presenter.Home, campaign.MoveType, campaign.MoveValue, 0, 0, 0));
    }
}
