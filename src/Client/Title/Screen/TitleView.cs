namespace VEM.Title;

public enum TitleButtonType
{
    DataLinkage = 0,
    Menu = 1,
}

/// <summary>The title screen: first notices and logos, then the animated picture with the buttons.</summary>
public sealed partial class TitleView : Component, IView
{
    const string MoviePath = "Moive/";
    const string UsualMovie = "title_movie";

    readonly Subject<TitleButtonType> onClickBtn = new();

    /// <summary>Covers the animated picture until the title appears.</summary>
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

    /// <summary>The buttons, in the order of <see cref="TitleButtonType"/>.</summary>
    [FromTemplate]
    List<ButtonWrapper> Buttons = null!;

    [FromTemplate]
    Image[] titleLogo = null!;

    /// <summary>The title's logos, one for each rating.</summary>
    [FromTemplate]
    Sprite[] logoSprite = null!;

    [FromTemplate]
    SceneObject movieRoot = null!;

    TitleMovie? movie;
    Action? onPause;

    /// <summary>The ids of the characters who can greet the player. The first one only does so if there is no other.</summary>
    public List<int> VoiceList { get; set; } = [];

    /// <summary>The duration of each fade, in seconds.</summary>
    public float FadeTime { get; set; } = 1;

    /// <summary>How long a notice is shown, and the pause after a logo, in seconds.</summary>
    public float LogoWaitTime { get; set; } = 1;

    public Observable<CustomEventData> OnClickStart => TapStart.OnClick;
    public Observable<TitleButtonType> OnClickBtn => onClickBtn;

    protected override void Awake() => Application.StateChanged += OnApplication;

    void OnApplication(ApplicationState state)
    {
        if (state != ApplicationState.Running)
            onPause?.Invoke();
    }

    /// <summary>Sets the function that is called when the program is paused or ends.</summary>
    public void SetOnPause(Action action) => onPause = action;

    /// <param name="movieName">The name of the built-in animated picture. If there is none with this name, the usual one is shown.</param>
    public void Initialize(string movieName)
    {
        TapStart.Initialize(CustomeEventType.Click);
        subtutorialView.Initialize();
        for (int i = 0; i < Buttons.Count; i++)
        {
            var type = (TitleButtonType)i;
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

    /// <summary>Shows the logo of the game's maker or, with the general rating, that of the platform.</summary>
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

    /// <summary>Reveals the title by fading out the curtain in front of it. The logo and the buttons have their own animations.</summary>
    public void ShowTitleAnim()
    {
        LogoRoot.Object.SetActive(false);
        TitleRoot.SetActive(true);
        UIUtility.Fade(curtain.Object, FadeTime, curtain.Alpha, 0, () => curtain.Object.SetActive(false));
    }

    protected override void OnDestroy() => Application.StateChanged -= OnApplication;
}
