namespace VEM.Home;

/// <summary>The view of the home screen.</summary>
[FromTemplate]
public sealed partial class HomeView : Component, IView
{
    const string JukeboxIcon = "Assets/AssetBundles/Home/Skeleton/Jukebox/jukebox_icon_SkeletonData.asset";

    readonly Subject<HomeBtnType> onClickBtnSubject = new();
    readonly Subject<int> onClickCharaSubject = new();
    readonly Subject<int> onClickCharaAdvBtnSubject = new();

    HomeBackgroundView background = null!;

    /// <summary>The characters, by <see cref="HomePictureTypes"/>.</summary>
    HomeCharaView[] charas = null!;

    /// <summary>The objects that are moved when a character comes or goes.</summary>
    SceneObject[] charaBtns = null!;

    /// <summary>The buttons, by <see cref="HomeBtnType"/>.</summary>
    ButtonWrapper[] homeBtns = null!;

    ButtonWrapper questBtn = null!;
    HomeAdvAnnounceView leftAdvAnnounce = null!;
    HomeAdvAnnounceView rightAdvAnnounce = null!;

    /// <summary>The layer with the jukebox, the buttons and the banners.</summary>
    CanvasGroup uiCanvasGroup = null!;

    CanvasGroup charaCanvasGroup = null!;

    /// <summary>The colours of the characters' shadows, by time of day.</summary>
    [FromTemplate]
    SKColor[] shadowColors = null!;

    InfinityScroll bannerList = null!;
    SceneObject jukeboxRoot = null!;
    SkeletonUiView jukeboxEffect = null!;
    CustomEventView jukeboxTrigger = null!;
    SpriteView jukeboxSprite = null!;
    SpriteView jukeboxEffectSprite = null!;
    SpriteView reportIconSprite = null!;

    /// <summary>How long a banner is shown, in seconds.</summary>
    public float HomeBannerWaitTime { get; set; } = 5;

    /// <summary>How long the next banner takes to slide in, in seconds.</summary>
    public float HomeBannerScorllTime { get; set; } = UIUtility.CommonTime;

    HomeUniqueCharaView Unique => (HomeUniqueCharaView)charas[(int)HomePictureTypes.Unique];

    /// <inheritdoc cref="HomeBackgroundView.Shift"/>
    public float Shift => background.Shift;

    public Observable<HomeBtnType> OnClickBtn => onClickBtnSubject.TakeUntil(Gone);

    public Observable<Unit> OnClickQuestBtn => questBtn.OnClick;

    /// <summary>Raised when a character is tapped, with the character's slot.</summary>
    public Observable<int> OnClickChara => onClickCharaSubject.TakeUntil(Gone);

    /// <summary>Raised when the button of a character's story is tapped, with the character's slot.</summary>
    public Observable<int> OnClickCharaAdvBtn => onClickCharaAdvBtnSubject.TakeUntil(Gone);

    /// <summary>
    /// Raised when the player swipes, or taps the mark at an edge, to see the neighbouring position. True for the position on the right.
    /// </summary>
    public Observable<bool> OnDragBackground =>
        Observable.Merge(background.OnDrag, leftAdvAnnounce.OnClick.Select(_ => false), rightAdvAnnounce.OnClick.Select(_ => true));

    /// <summary>Raised when the background is tapped, and no character.</summary>
    public Observable<Unit> OnClickBackground => background.OnClick;
    public Observable<Unit> OnClickReportBtn => Unique.OnClickReportBtn;
    public Observable<CustomEventData> OnClickJukebox => jukeboxTrigger.OnClick;
    public Observable<CustomEventData> OnClickBanner => bannerList.OnClick;

    /// <summary>Whether the player is dragging the banners.</summary>
    public ReadOnlyReactiveProperty<bool> IsBannerScrollDrag => bannerList.IsDrag;

    /// <summary>Subscribes to the player's input. Must be called before the presenter is created.</summary>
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
        // Draw the first character in front of the others.
        charas[(int)HomePictureTypes.First].Object.SetAsLastSibling();
    }

    /// <summary>
    /// Draws all three positions once as they look during a swipe, while the loading screen still covers them. This prepares them, so that
    /// the first swipe isn't delayed.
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
