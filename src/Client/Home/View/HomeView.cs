namespace VEM.Home;

/// <summary>What the player sees and touches on the home screen.</summary>
[FromTemplate]
public sealed partial class HomeView : Component, IView
{
    const string JukeboxIcon = "Assets/AssetBundles/Home/Skeleton/Jukebox/jukebox_icon_SkeletonData.asset";

    readonly Subject<HomeBtnType> onClickBtnSubject = new();
    readonly Subject<int> onClickCharaSubject = new();
    readonly Subject<int> onClickCharaAdvBtnSubject = new();

    HomeBackgroundView background = null!;

    /// <summary>By <see cref="HomePictureTypes"/>.</summary>
    HomeCharaView[] charas = null!;

    /// <summary>What moves when a character comes or goes.</summary>
    SceneObject[] charaBtns = null!;

    /// <summary>By <see cref="HomeBtnType"/>.</summary>
    ButtonWrapper[] homeBtns = null!;

    ButtonWrapper questBtn = null!;
    HomeAdvAnnounceView leftAdvAnnounce = null!;
    HomeAdvAnnounceView rightAdvAnnounce = null!;

    /// <summary>Everything but the characters.</summary>
    CanvasGroup uiCanvasGroup = null!;

    CanvasGroup charaCanvasGroup = null!;

    /// <summary>The shadows under the characters by the time of day.</summary>
    [FromTemplate]
    SKColor[] shadowColors = null!;

    InfinityScroll bannerList = null!;
    SceneObject jukeboxRoot = null!;
    SkeletonUiView jukeboxEffect = null!;
    CustomEventView jukeboxTrigger = null!;
    SpriteView jukeboxSprite = null!;
    SpriteView jukeboxEffectSprite = null!;
    SpriteView reportIconSprite = null!;

    /// <summary>Seconds for which a banner stays.</summary>
    public float HomeBannerWaitTime { get; set; } = 5;

    /// <summary>Seconds in which the next banner slides in.</summary>
    public float HomeBannerScorllTime { get; set; } = UIUtility.CommonTime;

    HomeUniqueCharaView Unique => (HomeUniqueCharaView)charas[(int)HomePictureTypes.Unique];

    /// <inheritdoc cref="HomeBackgroundView.Shift"/>
    public float Shift => background.Shift;

    public Observable<HomeBtnType> OnClickBtn => onClickBtnSubject.TakeUntil(Gone);

    public Observable<Unit> OnClickQuestBtn => questBtn.OnClick;

    /// <summary>A tap on a character, by its slot.</summary>
    public Observable<int> OnClickChara => onClickCharaSubject.TakeUntil(Gone);

    /// <summary>A tap on the button of a character's story, by its slot.</summary>
    public Observable<int> OnClickCharaAdvBtn => onClickCharaAdvBtnSubject.TakeUntil(Gone);

    /// <summary>A way to the next place, by a swipe or by the mark at an edge: whether it is the one on the right.</summary>
    public Observable<bool> OnDragBackground =>
        Observable.Merge(background.OnDrag, leftAdvAnnounce.OnClick.Select(_ => false), rightAdvAnnounce.OnClick.Select(_ => true));

    /// <summary>A tap beside the characters.</summary>
    public Observable<Unit> OnClickBackground => background.OnClick;
    public Observable<Unit> OnClickReportBtn => Unique.OnClickReportBtn;
    public Observable<CustomEventData> OnClickJukebox => jukeboxTrigger.OnClick;
    public Observable<CustomEventData> OnClickBanner => bannerList.OnClick;

    /// <summary>Whether the player holds the banners.</summary>
    public ReadOnlyReactiveProperty<bool> IsBannerScrollDrag => bannerList.IsDrag;

    /// <summary>Begins to listen to what the player touches; the screen's scope calls it before the presenter starts.</summary>
    public void Initialize()
    {
        for (int i = 0; i < homeBtns.Length; i++)
        {
            var type = (HomeBtnType)i;
            homeBtns[i].OnClick.Subscribe(_ => onClickBtnSubject.OnNext(type));
        }
        background.SubscribeOnTrigger();
        for (int i = 0; i < charas.Length; i++)
        {
            int slot = i;
            charas[i].Initialize();
            charas[i].OnClickAdvBtn.Subscribe(_ => onClickCharaAdvBtnSubject.OnNext(slot));
            charas[i].OnClickChara.Subscribe(_ => onClickCharaSubject.OnNext(slot));
        }
        jukeboxTrigger.Initialize(CustomeEventType.Click);
        // The others stand behind the first one.
        charas[(int)HomePictureTypes.First].Object.SetAsLastSibling();
    }

    /// <summary>
    /// Draws all three places once as they look on the way from one to the other, while the loading overlay still covers them: the
    /// first swipe then waits for nothing.
    /// </summary>
    public async Task Rehearse()
    {
        charaCanvasGroup.Alpha = 0.5f;
        background.ShowBackdrop(true);
        await Clock.NextFrame(Gone);
        await Clock.NextFrame(Gone);
        background.ShowBackdrop(false);
        charaCanvasGroup.Alpha = 1;
    }

    public void HideQuestBtn() => questBtn.Object.SetActive(false);
}
