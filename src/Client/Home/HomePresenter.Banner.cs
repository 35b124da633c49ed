/*
 * Connects the banner carousel of the view with the presenter: it fills the list, runs the timer
 * that turns it and handles clicks. Holding a banner cancels the timer's token, and letting go
 * starts a new loop. A click first drops the subscriptions in disposer, and then opens a page, a
 * popup or another screen.
 */
namespace VEM.Home;

// The banners turn by themselves, unless the player holds them.
public sealed partial class HomePresenter
{
    CancellationTokenSource? bannerScrollCancelSource;

    void InitializeRotationBanner() => view.InitializeBannerList(model.SubBannerList);

    void StartRotationBannerTimer()
    {
        // Ends the previous loop first; otherwise two loops would turn the banners at the same
        // time.
        bannerScrollCancelSource?.Cancel();
        bannerScrollCancelSource = new CancellationTokenSource();
        Turn(bannerScrollCancelSource.Token).Forget();
    }

    async Task Turn(CancellationToken stop)
    {
        while (true)
        {
            await Clock.Delay(TimeSpan.FromSeconds(view.HomeBannerWaitTime), stop);
            view.ScrollMoveNext(true);
        }
    }

    /// <summary>
    /// Skip(1) leaves out the first value, so only later changes of the drag state stop or restart
    /// the timer.
    /// </summary>
    void SubscribeHomeBannerRP() => view.IsBannerScrollDrag.Skip(1).TakeUntil(view.Gone).Subscribe(OnHoldBanner).AddTo(disposerRP);

    void OnHoldBanner(bool isHeld)
    {
        if (isHeld)
            bannerScrollCancelSource?.Cancel();
        else
            StartRotationBannerTimer();
    }

    void SubscribeHomeBanner() => view.OnClickBanner.Subscribe(click => OnClickBanner(click).Forget()).AddTo(disposer);

    async Task OnClickBanner(CustomEventData click)
    {
        if (click is not CustomEventListContentData { ListItem: HomeBannerModel banner })
            return;
        // Removes the click subscription too, so a second tap can't start another action while
        // this one runs.
        disposer.Clear();
        if (banner.URL.Length > 0)
        {
            Application.OpenPage(banner.URL);
            SubscribeTriggers(view);
        }
        else if (!banner.IsRelease)
        {
            PlaySe("SE_2001");
            OpenSimplePopup(view, banner.UnlockText);
        }
        else if (banner.MoveType == (int)MoveType.Questionnaire)
            await OpenQuestionnaireCheckPopup(banner.MoveValue);
        else
        {
            PlaySe("SE_2001");
            await Follow(SceneTransition.GetSceneTransition(Presenter.Home, banner.MoveType, banner.MoveValue, 0, banner.MoveValue2, 0));
        }
    }

    async Task Follow(PresenterModel next)
    {
        // The player stays here, so the triggers cleared by the click are subscribed again instead
        // of leaving the screen.
        if (next.Presenter == Presenter.Home)
            SubscribeTriggers(view);
        else
            await Leave(next, CreateHeaderHistoryModel());
    }
}
