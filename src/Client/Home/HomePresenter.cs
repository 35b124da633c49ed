namespace VEM.Home;

/// <summary>The home screen: the player's characters, the banners, and the ways to everything else.</summary>
public sealed partial class HomePresenter(HomeModel model, HomeView view) : RootPresenterBase<HomeModel, HomeView>(model, view)
{
    /// <summary>The popup from which the player has left the screen, if this is the way back.</summary>
    readonly IHomePresenterElementsModel? handOver =
        SceneController.CurrentPresenter?.PresenterElementsModel as IHomePresenterElementsModel;

    HomeDataResultEntity home = null!;

    bool ReturnsToPopup => handOver is { OpenedPopupType: not HomeOpenPopupType.None };

    public override bool IsTopPresenter() => true;

    protected override async Task Setup()
    {
        // A screen of the tutorial that could not be opened falls back to here, where no button would answer.
        if (isGuided && Stop is null)
            await ReturnToTutorial();
        subTutorialType = SubTutorialSceneType.Home;
        var answer = await Fetch<HomeDataRepository>(ApiName.HomeData);
        home = answer.result;
        model.InjectData(answer);
        SetSubTutorialFlg(home.sub_tutorial_data_list);
        FillShell(RepositoryClient.Envelope!.user_data);
        await LoadAssets();
        await PlayAdventure(new FirstScenarioData(home.play_scenario));
        await SoundManager.Instance.PlayHomeBgm(model.BgmId ?? "", "", 0.5f);
        FooterController.SetCurrentBgmId(model.BgmId);
        SubscribeCharaRP();
        SubscribeBtnRP();
        // The golden button would draw the eye from the one that the guide points at.
        if (isGuided)
            view.HideQuestBtn();
        await view.Rehearse();
        Alive.Register(BackGroundController.Show);
        MoveTo(model.GetScreenPosition()).Forget();
        greeting = isGuided ? null : await LoadStartVoice();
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
        On(view.OnDragBackground, ChangeScreenPosition);
        Bind(view.OnClickBackground, _ => HushGreeting());
        On(view.OnClickChara, OnClickChara);
        On(view.OnClickCharaAdvBtn, GotoStories, Se.Decide);
        On(view.OnClickReportBtn, HandOverReport, Se.Decide);
        On(view.OnClickJukebox, OpenJukeboxPopup, Se.Decide);
        On(view.OnClickBanner, OnClickBanner);
        Bind(view.IsBannerScrollDrag, TurnBannersUnless);
        On(HeaderController.OnClickCampaignBtn, OpenCampaignPopup, Se.Decide);
        Bind(HeaderController.OnEnterCampaignBtn, _ => HeaderController.UpdateCampaignAnim(true));
        Bind(HeaderController.OnnExitCampaignBtn, _ => HeaderController.UpdateCampaignAnim(false));
        On(HeaderController.OnClickBeginnerMissionBtn, () => GotoSpecialMission(SpecialMissionType.Beginner), Se.Select);
        On(HeaderController.OnClickRecomendBtn, OpenRecomendPopup, Se.Select);
        On(HeaderController.OnClickPopuplarityBtn, OpenVote, Se.Select);
        On(HeaderController.OnClickSeasonPassBtn, GotoSeasonPass, Se.Select);
        Bind(GameManager.Instance.MissionNoticeManager.OnAchieved, _ => Run(BeginToRenewMissionBadges));
        SpeakWhenLeftAlone().Forget();
    }

    /// <summary>On the way back to a popup the cover stays until that stands.</summary>
    protected override Task Open() =>
        ReturnsToPopup
            ? Task.WhenAll(HeaderController.Show(HeaderType.First, forced: true), FooterController.Show(true))
            : OpenScene(headerForce: true, footerForce: true, headerType: HeaderType.First);

    protected override Task AfterOpen() =>
        handOver?.OpenedPopupType switch
        {
            HomeOpenPopupType.Menu => OpenHomeMenuPopup(immediately: true),
            HomeOpenPopupType.PresentBox => OpenPresentBoxPopup((PresentBoxListType)handOver.TabId, immediately: true),
            _ => isGuided ? Guide() : ShowStartUpPopups(),
        };
}
