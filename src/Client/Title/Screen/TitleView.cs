namespace VEM.Title;

public enum TitleButtonType
{
    DataLinkage = 0,
    Menu = 1,
}

/// <summary>What the player sees on the title: notices and logos first, then the moving picture with the way into the game.</summary>
public sealed partial class TitleView : Component, IView
{
    const string MoviePath = "Moive/";
    const string UsualMovie = "title_movie";

    readonly Subject<TitleButtonType> onClickBtn = new();

    /// <summary>Covers the moving picture until the title begins.</summary>
    [FromTemplate]
    CanvasGroup curtain = null!;

    [FromTemplate]
    CanvasGroup Attention = null!;

    [FromTemplate]
    CanvasGroup LogoRoot = null!;

    [FromTemplate]
    CanvasGroup MakerLogo = null!;

    [FromTemplate]
    CanvasGroup KAVLogo = null!;

    [FromTemplate]
    SceneObject TitleRoot = null!;

    [FromTemplate]
    CustomEventView TapStart = null!;

    [FromTemplate]
    VEMTextLabel VersionText = null!;

    /// <summary>In the order of <see cref="TitleButtonType"/>.</summary>
    [FromTemplate]
    List<ButtonWrapper> Buttons = null!;

    [FromTemplate]
    Image[] titleLogo = null!;

    /// <summary>The title's logo by rating.</summary>
    [FromTemplate]
    Sprite[] logoSprite = null!;

    [FromTemplate]
    SceneObject movieRoot = null!;

    TitleMovie? movie;
    Action? onPause;

    /// <summary>The characters who may greet the player; the first one does only when there is no other.</summary>
    public List<int> VoiceList { get; set; } = [];

    /// <summary>Seconds of every fade.</summary>
    public float FadeTime { get; set; } = 1;

    /// <summary>Seconds for which a notice or a logo stands.</summary>
    public float LogoWaitTime { get; set; } = 1;

    public Observable<CustomEventData> OnClickStart => TapStart.OnClick;
    public Observable<TitleButtonType> OnClickBtn => onClickBtn;

    protected override void Awake() => Application.StateChanged += OnApplication;

    void OnApplication(ApplicationState state)
    {
        if (state != ApplicationState.Running)
            onPause?.Invoke();
    }

    /// <summary>What is to be done before the program rests or ends.</summary>
    public void SetOnPause(Action action) => onPause = action;

    /// <param name="movieName">The built-in moving picture to show; the usual one where there is none of that name.</param>
    public void Initialize(string movieName)
    {
        TapStart.Initialize(CustomeEventType.Click);
        subtutorialView.Initialize();
        for (int i = 0; i < Buttons.Count; i++)
        {
            var type = (TitleButtonType)i;
            Buttons[i].Initialize();
            Buttons[i].OnClick.Subscribe(_ => onClickBtn.OnNext(type));
        }
        foreach (Image logo in titleLogo)
            logo.Sprite = logoSprite[(int)GameManager.Instance.GameRating];
        Template template = Templates.Get(MoviePath + movieName) ?? Templates.Get(MoviePath + UsualMovie)!;
        movie = template.Instantiate<TitleMovie>(movieRoot);
    }

    public void VideoPlay() => movie?.Play();

    public void VideoStop() => movie?.Stop();

    public void SetButtonActive(TitleButtonType type, bool isActive) => Buttons[(int)type].Object.SetActive(isActive);

    public void SetVersion(string version) => VersionText.SetText($"ver.{version}");

    // Notices and logos --------------------------------------------------------------------------------------------

    public void SetAttentionEnable(bool isEnabled) => Attention.Object.SetActive(isEnabled);

    public Task ShowAttention() => FadeInOutObject(Attention);

    /// <summary>Shows who made the game, or for players of all ages whose platform it is on.</summary>
    public async Task ShowLogo(bool isR)
    {
        CanvasGroup logo = isR ? MakerLogo : KAVLogo;
        await FadeIn(LogoRoot);
        await FadeIn(logo);
        await Clock.NextFrame(Gone);
        await FadeOut(logo);
        await Wait(LogoWaitTime);
        LogoRoot.Object.SetActive(false);
    }

    async Task FadeInOutObject(CanvasGroup group)
    {
        await FadeIn(group);
        await Wait(LogoWaitTime);
        await FadeOut(group);
    }

    Task FadeIn(CanvasGroup group) => Fade(group, 1);

    Task FadeOut(CanvasGroup group) => Fade(group, 0);

    Task Fade(CanvasGroup group, float to)
    {
        GameLoop.Current.Motion.Stop(group.Object);
        UIUtility.Fade(group.Object, FadeTime, group.Alpha, to);
        return Wait(FadeTime);
    }

    Task Wait(float seconds) => Clock.Delay(TimeSpan.FromSeconds(seconds), Gone);

    /// <summary>Lifts the curtain; the title's parts come in by themselves.</summary>
    public void ShowTitleAnim()
    {
        LogoRoot.Object.SetActive(false);
        TitleRoot.SetActive(true);
        UIUtility.Fade(curtain.Object, FadeTime, curtain.Alpha, 0, () => curtain.Object.SetActive(false));
    }

    protected override void OnDestroy() => Application.StateChanged -= OnApplication;
}
