namespace VEM.Home;

// The banners turn by themselves, unless the player holds them.
public sealed partial class HomePresenter
{
    readonly LatestOrder turning = new();

    void TurnBannersUnless(bool isHeld)
    {
        if (isHeld)
            turning.Cancel();
        else
            Turn(turning.Begin(Alive)).Forget();
    }

    async Task Turn(CancellationToken stop)
    {
        while (true)
        {
            await Clock.Delay(TimeSpan.FromSeconds(view.HomeBannerWaitTime), stop);
            view.ScrollMoveNext(true);
        }
    }

    async Task OnClickBanner(CustomEventData click)
    {
        if (click is not CustomEventListContentData { ListItem: HomeBannerModel banner })
            return;
        if (banner.URL.Length > 0)
            Application.OpenPage(banner.URL);
        else if (!banner.IsRelease)
        {
            PlaySe(Se.Go);
            OpenSimplePopup(banner.UnlockText);
        }
        else if (banner.MoveType == (int)MoveType.Questionnaire)
            await OpenQuestionnaireCheckPopup(banner.MoveValue);
        else
        {
            PlaySe(Se.Go);
            await Follow(SceneTransition.GetSceneTransition(Presenter.Home, banner.MoveType, banner.MoveValue, 0, banner.MoveValue2, 0));
        }
    }

    Task Follow(PresenterModel link) => link.Presenter == Presenter.Home ? Task.CompletedTask : GoTo(link, CreateHeaderHistoryModel());
}
