namespace VEM.Home;

/// <summary>The home screen: the player's characters, the banners, and the buttons that lead to all other screens.</summary>
public sealed partial class HomePresenter : RootPresenterBase<HomeModel, HomeView>
{
    readonly HomeVoices voices;
    readonly HomePlaces places;
    readonly HomeBanners banners;
    readonly HomeJukebox jukebox;
    readonly HomeMenu menu;

    /// <summary>
    /// The popup that was open when the player left the home screen for another one. It is opened again when the player returns.
    /// </summary>
    readonly IHomePresenterElementsModel? handOver =
        SceneController.CurrentPresenter?.PresenterElementsModel as IHomePresenterElementsModel;

    HomeDataResultEntity data = null!;

    /// <summary>
    /// Whether a story was played when the screen opened. If so, the popups that follow show its rewards, and the popup that was open when
    /// the player left isn't opened again.
    /// </summary>
    bool hasToldStory;

    public HomePresenter(HomeModel model, HomeView view)
        : base(model, view)
    {
        voices = new HomeVoices(this, model, view);
        places = new HomePlaces(this, model, view, voices);
        banners = new HomeBanners(this, model, view);
        jukebox = new HomeJukebox(this);
        menu = new HomeMenu(this, new HomeFavorites(this, model, view, voices), jukebox);
    }

    /// <summary>The popup to open again. None if the server announces rewards: it does so only once, so the player must see them now.</summary>
    HomeOpenPopupType PopupToReopen =>
        hasToldStory || data.home_reward_data is [_, ..] ? HomeOpenPopupType.None : handOver?.OpenedPopupType ?? HomeOpenPopupType.None;

    public override bool IsTopPresenter() => true;

    protected override async Task Setup()
    {
        // If a screen of the tutorial can't be opened, the game falls back to the home screen. No button would work here, so return to the
        // tutorial.
        if (isGuided && Stop is null)
            await ReturnToTutorial();
        subTutorialType = SubTutorialSceneType.Home;
        var answer = await Fetch<HomeDataRepository>(ApiName.HomeData);
        data = answer.result;
        model.InjectData(answer);
        SetSubTutorialFlg(data.sub_tutorial_data_list);
        FillShell(RepositoryClient.Envelope!.user_data);
        await LoadAssets();
        await PlayAdventure(new FirstScenarioData(data.play_scenario));
        await SoundManager.Instance.PlayHomeBgm(model.BgmId ?? "", "", 0.5f);
        FooterController.SetCurrentBgmId(model.BgmId);
        places.SubscribeCharaRP();
        SubscribeBtnRP();
        // Hide the golden quest button: it would distract from the button at which the guide points.
        if (isGuided)
            view.HideQuestBtn();
        await view.Rehearse();
        Gone.Register(BackGroundController.Show);
        places.MoveTo(model.GetScreenPosition()).Forget();
        if (!isGuided)
            await voices.LoadStartVoice();
        SceneController.HistoryClear();
    }

    protected override void SubscribeTriggers()
    {
        if (isGuided)
        {
            On(FooterController.OnClick.Where(button => button == Stop?.Button), FollowGuide, Se.Go);
            return;
        }
        On(view.OnClickBtn, OnClickHomeBtn, Se.Decide);
        On(view.OnClickQuestBtn, () => GoTo(new PresenterModel(Presenter.Quest, null)), Se.Go);
        On(view.OnDragBackground, places.ChangeScreenPosition);
        Bind(view.OnClickBackground, _ => voices.HushGreeting());
        On(view.OnClickChara, places.OnClickChara);
        On(view.OnClickCharaAdvBtn, GotoStories, Se.Decide);
        On(view.OnClickReportBtn, new HomeReports(this, model, view, voices).HandOver, Se.Decide);
        On(view.OnClickJukebox, jukebox.OpenJukeboxPopup, Se.Decide);
        On(view.OnClickBanner, banners.OnClickBanner);
        Bind(view.IsBannerScrollDrag, banners.TurnUnless);
        On(HeaderController.OnClickCampaignBtn, banners.OpenCampaignPopup, Se.Decide);
        Bind(HeaderController.OnEnterCampaignBtn, _ => HeaderController.UpdateCampaignAnim(true));
        Bind(HeaderController.OnnExitCampaignBtn, _ => HeaderController.UpdateCampaignAnim(false));
        On(HeaderController.OnClickBeginnerMissionBtn, () => GotoSpecialMission(SpecialMissionType.Beginner), Se.Select);
        On(HeaderController.OnClickRecomendBtn, OpenRecomendPopup, Se.Select);
        On(HeaderController.OnClickPopuplarityBtn, OpenVote, Se.Select);
        On(HeaderController.OnClickSeasonPassBtn, GotoSeasonPass, Se.Select);
        Bind(GameManager.Instance.MissionNoticeManager.OnAchieved, _ => Run(new HomeMissionBadges(this, model).BeginToRenew));
        voices.SpeakWhenLeftAlone().Forget();
    }

    /// <summary>Opens the screen. If a popup has to be opened again, the loading screen stays until the popup is there.</summary>
    protected override Task Open() =>
        PopupToReopen != HomeOpenPopupType.None
            ? Task.WhenAll(HeaderController.Show(HeaderType.First, forced: true), FooterController.Show(true))
            : OpenScene(headerForce: true, footerForce: true, headerType: HeaderType.First);

    protected override Task AfterOpen() =>
        PopupToReopen switch
        {
            HomeOpenPopupType.Menu => menu.OpenHomeMenuPopup(immediately: true),
            HomeOpenPopupType.PresentBox => OpenPresentBoxPopup((PresentBoxListType)handOver!.TabId, immediately: true),
            _ => isGuided ? Guide() : Greet(),
        };

    async Task Greet()
    {
        await new HomeStartUp(this).Show(data);
        voices.PlayStartVoice();
    }

    protected override Task GotoTitlePopup() => menu.AskForTitle();

    // Preparations before the screen opens -------------------------------------------------------------------------

    static void SetSubTutorialFlg(SubTutorialStatusEntity[] list)
    {
        foreach (SubTutorialStatusEntity guide in list)
            GameManager.Instance.SetSubTutorialFlgs((SubTutorialSceneType)guide.sub_tutorial_id, guide.is_viewed.IsSet());
    }

    Task LoadAssets()
    {
        // Start with the characters, whose pictures take the longest.
        Task characters = Preload<SkeletonData>(model.CharaPictures.Select(picture => picture.GetCharaPath()).OfType<string>());
        view.InitializeBannerList(model.SubBannerList);
        view.UpdateReportIcon(model.GetReportIconPath()).Forget();
        return Task.WhenAll(
            characters,
            Preload<SoundClip>(model.CharaPictures.SelectMany(picture => picture.GetVoicePathList())),
            voices.LoadLines(),
            view.LoadJukeboxEffect(),
            places.LoadHomeBg()
        );
    }

    void FillShell(UserEntity player)
    {
        BackGroundController.InjectData(data.bg_list);
        model.PopuplarityModel.InjectData(data.popularity_vote_data);
        HeaderController.InjectData(player, useBackBtn: false, TextType.NONE, useHeaderElements: true, isHelpButton: true);
        HeaderController.InjectData(model.CampaignModels.Count > 0);
        HeaderController.InjectData(data.recommend_shop_data);
        HeaderController.InjectData(data.popularity_vote_data, CloseVote);
        HeaderController.InjectData(model.BeginnerMissionModel);
        HeaderController.InjectData(model.SeasonPassModel);
        FooterController.InjectData(player, FooterBtnType.Home);
        FooterController.InjectBadge(data.footer_data);
    }

    /// <summary>Called when the time for voting ends while the home screen is open: the votes are now being counted.</summary>
    void CloseVote()
    {
        if (model.PopuplarityModel.Phase == HomePopuplarityIconPhase.Open)
            model.PopuplarityModel.Phase = HomePopuplarityIconPhase.Counting;
    }

    /// <summary>Plays the story that the server has sent with the home screen's data, if there is one.</summary>
    async Task PlayAdventure(FirstScenarioData scenario)
    {
        if (scenario.IsEmpty)
            return;
        view.UpdateJukeboxEffect(false);
        await Task.WhenAll(view.HideUI(), view.HideChara());
        ScenarioEnd end = await new ScenarioPlayback(this).Play(scenario);
        // Don't show rewards if the server wasn't told that the story was read: it hasn't given them yet. It sends the story again the next
        // time.
        if (!end.IsReported)
            data.home_reward_data = [];
        hasToldStory = true;
        HeaderController.Refresh();
        model.SetScreenPosition(HomeScreenPosition.Center);
        await Task.WhenAll(view.ShowUI(), view.ShowChara());
    }
}
