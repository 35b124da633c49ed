namespace VEM.Home;

/// <summary>
/// The home screen. Whatever opens a popup or starts something longer first clears <c>disposer</c>, so that the screen answers to
/// nothing else; at its end it calls <see cref="SubscribeTriggers"/>, or leaves for another screen.
/// </summary>
public sealed partial class HomePresenter(HomeModel model, HomeView view) : RootPresenterBase<HomeModel, HomeView>(model, view)
{
    /// <summary>What this visit has loaded; it is given back when the screen ends.</summary>
    readonly List<string> loadSoundAssetPath = [];
    readonly List<string> loadSkeletonAssetPath = [];

    public override bool IsTopPresenter() => true;

    public override void PostInitialize()
    {
        subTutorialType = SubTutorialSceneType.Home;
        Enter().Forget();
    }

    async Task Enter()
    {
        ctsContainers = new CancellationTokenSourceContainer?[(int)HomeTokenList.Max];
        var handOver = SceneController.CurrentPresenter?.PresenterElementsModel as IHomePresenterElementsModel;
        if (await GetHome() is not { result: var home } answer || GetCommon() is not { } common || disposed)
            return;
        model.InjectData(answer);
        BackGroundController.InjectData(home.bg_list);
        BackGroundController.Hide();
        await Load();
        await PlayAdventure(home.play_scenario);
        if (disposed)
            return;
        await SoundManager.Instance.PlayHomeBgm(model.BgmId ?? "", "", 0.5f);
        FooterController.SetCurrentBgmId(model.BgmId);
        await SubscribeRP();
        FillShell(home, common.user_data);
        SpokenLine? greeting = await LoadStartVoice();
        bool isPopupOpen = await OpenAgain(handOver);
        await OpenScene(headerForce: true, footerForce: true, _headerType: HeaderType.First);
        if (disposed)
            return;
        StartRotationBannerTimer();
        SceneController.HistoryClear();
        if (!isPopupOpen)
            await ShowStartUpPopups(home, greeting);
    }

    /// <summary>Opens the popup from which the player left the screen, before the screen is uncovered.</summary>
    async Task<bool> OpenAgain(IHomePresenterElementsModel? handOver)
    {
        switch (handOver?.OpenedPopupType)
        {
            case HomeOpenPopupType.Menu:
                await OpenHomeMenuPopup(true);
                return true;
            case HomeOpenPopupType.PresentBox:
                await OpenPresentBoxPopup(handOver.TabId, true);
                return true;
            default:
                return false;
        }
    }

    async Task SubscribeRP()
    {
        SubscribeCharaRP();
        SubscribeBtnRP();
        SubscribeHomeBannerRP();
        await view.Rehearse();
        SubscribeScreenPositionRP();
    }

    protected override void SubscribeTriggers(Component view)
    {
        if (disposed)
            return;
        disposer.Clear();
        base.SubscribeTriggers(view);
        SubscribeOnClickHomeBtn();
        SubscribeOnDragBackground();
        SubscribeOnClickChara();
        SubscribeOnClickCampaignBtn();
        SubscribeOnClickBeginnerMissionBtn();
        SubscribeOnClickReportBtn();
        SubscribeHomeBanner();
        SubscribeOnClickRecomendBtn();
        SubscribeOnClickJukebox();
        SubscriveOnClickPopuplarityBtn();
        SubscribeOnClickSeasonPass();
    }

    public override void Dispose()
    {
        if (disposed)
            return;
        base.Dispose();
        bannerScrollCancelSource?.Cancel();
        foreach (string path in loadSoundAssetPath)
            AssetWrapper<SoundClip>.ReleaseCache(path);
        foreach (string path in loadSkeletonAssetPath)
            AssetWrapper<SkeletonData>.ReleaseCache(path);
    }
}
