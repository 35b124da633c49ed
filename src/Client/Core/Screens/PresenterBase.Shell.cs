namespace VEM.SceneManagement;

// The header, the footer, the back key, and the ways out of a screen.
public abstract partial class PresenterBase
{
    IDisposable? headerTriggers;
    IDisposable? footerTrigger;
    IDisposable? helpTrigger;
    IDisposable? backTrigger;
    IDisposable? backKeyTrigger;

    /// <summary>
    /// Listens to the shell's buttons and to the back key. The base calls it again when one of its popups has ended, so screens
    /// that override it listen to their own buttons there.
    /// </summary>
    protected virtual void SubscribeTriggers(Component view)
    {
        SubscribeHeader(view);
        SubscribeFooter(view);
        SetHelpButton(view);
        SubscribeBackKey(view);
    }

    /// <summary>
    /// Keeps a trigger until the screen lets go. It takes the place of the one before, so that a screen which subscribes twice is
    /// still called once.
    /// </summary>
    void Keep(ref IDisposable? trigger, IDisposable subscription)
    {
        trigger?.Dispose();
        trigger = subscription;
        disposer.Add(subscription);
    }

    void SubscribeHeader(Component view)
    {
        HeaderController.EnableDetailWindow(false);
        Keep(
            ref headerTriggers,
            Disposable.Combine(
                HeaderController.OnClickStaminaBtn.Subscribe(_ => OpenStamina(view).Forget()),
                HeaderController.OnClickStoneBtn.Subscribe(_ => OpenStoneShop(view).Forget()),
                HeaderController.OnClickDetailBtn.Subscribe(_ => GoToProfile(view).Forget()),
                HeaderController.OnHoldDetailBtn.Subscribe(_ => ShowDetailWindow()),
                HeaderController.OnUpDetailBtn.Subscribe(_ => HeaderController.EnableDetailWindow(false)),
                HeaderController.OnExitDetailBtn.Subscribe(_ => HeaderController.EnableDetailWindow(false))
            )
        );
    }

    Task OpenStamina(Component view)
    {
        PlaySe("SE_2002");
        disposer.Clear();
        return PopupStaminaView(view);
    }

    async Task OpenStoneShop(Component view)
    {
        PlaySe("SE_2002");
        disposer.Clear();
        PopupController.RemoveAll();
        await GoToStoneShop(view, isSimple: false);
    }

    Task GoToProfile(Component view)
    {
        PlaySe("SE_2002");
        return ChangeScene(view, new PresenterModel(Presenter.Profile, null), null, isSimple: false);
    }

    static void ShowDetailWindow()
    {
        PlaySe("SE_2002");
        HeaderController.EnableDetailWindow(true);
    }

    /// <summary>Ties the header's help button to the screen's guide.</summary>
    protected virtual void SetHelpButton(Component view) =>
        Keep(ref helpTrigger, HeaderController.OnClickHelpBtn.TakeUntil(view.Gone).Subscribe(_ => ShowHelp(view).Forget()));

    async Task ShowHelp(Component view)
    {
        PlaySe("SE_2003");
        disposer.Clear();
        if (subTutorialType == SubTutorialSceneType.None)
            await TestMessage(view, null);
        else
            await ShowSubTutorial(subTutorialType, view, () => SubscribeTriggers(view), true, true, true, false);
    }

    /// <summary>
    /// Ties the header's back button to <see cref="BackbuttonAction"/>. Screens that show the button call it in their
    /// <see cref="SubscribeTriggers"/>.
    /// </summary>
    protected virtual void SetBackButton(Component view) =>
        Keep(ref backTrigger, HeaderController.OnClickBackBtn.TakeUntil(view.Gone).Subscribe(_ => GoBack().Forget()));

    Task GoBack()
    {
        PlaySe("SE_2004");
        return BackbuttonAction();
    }

    void SubscribeBackKey(Component view)
    {
        if (GameManager.Existing?.AndroidController is { } device)
            Keep(ref backKeyTrigger, device.OnClickBackKey.TakeUntil(view.Gone).Subscribe(_ => OnBackKey(device)));
    }

    void OnBackKey(AndroidController device)
    {
        if (device.PopupIndexList.Count > 0 || LoadingController.IsShow())
            return;
        if (!IsTopPresenter())
            GoBack().Forget();
        else if (SceneController.CurrentPresenter?.Presenter == Presenter.Home)
            GotoTitlePopup();
    }

    /// <summary>The back key on the home screen: it offers the way to the title.</summary>
    protected virtual void GotoTitlePopup() { }

    /// <summary>Goes back one step; without a history to the home screen.</summary>
    protected virtual async Task BackbuttonAction()
    {
        DisposerClear();
        IPresenterModel next = (IPresenterModel?)SceneController.GetLastHistory() ?? new PresenterModel(Presenter.Home, null);
        SceneController.RemoveLastHistory();
        await ShowLoading(next.Presenter is not (Presenter.Home or Presenter.Gacha or Presenter.SeasonPass));
        await HeaderController.Hide();
        bool isRelease = next.Presenter != Presenter.Preaparation;
        await SceneController.OnEnd(new SceneModel(new PresenterModel(next.Presenter, next.PresenterElementsModel), null, isRelease));
    }

    /// <summary>The way back to this screen, for those who leave it by the header or by a popup of the base.</summary>
    protected virtual HistoryModel CreateHeaderHistoryModel() => new(SceneController.CurrentPresenter?.Presenter ?? Presenter.Home, null);

    /// <summary>
    /// Leaves for another screen. Where there is no such screen yet, the player reads so and stays, and everything works on.
    /// </summary>
    /// <param name="history">The way back, if there is to be one.</param>
    /// <param name="isSimple">The small overlay, not the full one.</param>
    /// <returns>Whether the next screen stands.</returns>
    protected async Task<bool> ChangeScene(
        Component view,
        IPresenterModel next,
        IHistoryModel? history,
        bool isSimple = true,
        bool isRelease = true
    )
    {
        if (!await CanLeaveFor(next.Presenter, view))
            return false;
        DisposerClear();
        await ShowLoading(isSimple);
        await HeaderController.Hide();
        return await SceneController.OnEnd(new SceneModel(next, history, isRelease));
    }

    async Task<bool> CanLeaveFor(Presenter next, Component view)
    {
        if (SceneController.CanOpen(next))
            return true;
        disposer.Clear();
        await TestMessage(view, null);
        return false;
    }

    void SubscribeFooter(Component view) =>
        Keep(ref footerTrigger, FooterController.OnClick.Subscribe(button => OnFooter(button, view).Forget()));

    async Task OnFooter(FooterBtnType button, Component view)
    {
        PopupController.SimplePopupClose(true);
        Presenter next = ScreenOf(button);
        if (SceneController.CurrentPresenter?.Presenter == next && IsTopPresenter())
            return;
        if (!await CanLeaveFor(next, view))
            return;
        disposer.Clear();
        PopupController.RemoveAll();
        PlaySe("SE_2001");
        disposerRP.Clear();
        bool isSimple = next is not (Presenter.Home or Presenter.Gacha);
        await ShowLoading(isSimple);
        if (isSimple)
        {
            await FadeOut();
            await Task.WhenAll(FooterController.Hide(), HeaderController.Hide());
        }
        SceneController.HistoryClear();
        if (await SceneController.OnEnd(new SceneModel(new PresenterModel(next, null), null, true)))
            FooterController.SetSelectedFooter(button);
    }

    static Presenter ScreenOf(FooterBtnType button) =>
        button switch
        {
            FooterBtnType.Preparation => Presenter.Preaparation,
            FooterBtnType.Quest => Presenter.Quest,
            FooterBtnType.Story => Presenter.Story,
            FooterBtnType.Gacha => Presenter.Gacha,
            FooterBtnType.Shop => Presenter.Shop,
            _ => Presenter.Home,
        };

    protected static void PlaySe(string name) => GameUtility.PlaySe(name);
}
