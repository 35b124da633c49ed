namespace VEM.Character;

/// <summary>The view of a detail screen: portrait and name on the left, a window with tabs and pages on the right.</summary>
[FromTemplate]
public abstract class DetailView : SubViewBase
{
    public const string UsualFace = "face1";
    const string HappyFace = "face2";
    protected const float FadeSeconds = 0.3f;
    const float MoveSeconds = 0.5f;

    /// <summary>How far the name plate moves down if there is no footer.</summary>
    const float NameHeight = 86;
    const int VoiceChannel = 0;

    readonly Dictionary<string, SceneObject> pages = [];

    TabView tab = null!;
    SceneObject pageRoot = null!;
    ArrowButtonView arrows = null!;
    ButtonWrapper maximizeButton = null!;
    ButtonWrapper maximizeCloseButton = null!;

    /// <summary>The controls that are shown while the portrait is enlarged.</summary>
    SceneObject maximizedRoot = null!;

    /// <summary>The position and scale of <see cref="PortraitRoot"/> while the portrait is enlarged.</summary>
    Place maximizeTarget = null!;

    /// <summary>One window for each <see cref="CharaDetailWindowSize"/>.</summary>
    SceneObject[] WindowList = [];

    SceneObject AttentionText = null!;

    (Vector3 Position, float Scale) home;
    float nameY;

    [FromTemplate]
    public CharacterView Portrait { get; private set; } = null!;

    /// <summary>The portrait's parent, which is moved and scaled.</summary>
    public Place PortraitRoot { get; private set; } = null!;

    [FromTemplate]
    public CharaDetailBgView Background { get; private set; } = null!;

    /// <summary>Everything except the portrait and the background: the window, the name, the buttons and the arrows.</summary>
    [FromTemplate]
    public CanvasGroup Ui { get; private set; } = null!;

    [FromTemplate]
    public SceneObject WindowRoot { get; private set; } = null!;

    [FromTemplate]
    public DetailNameView CharaNameRoot { get; private set; } = null!;

    [FromTemplate]
    public SceneObject CharaButtonRoot { get; private set; } = null!;

    public SceneObject ArrowRoot => arrows.Object;

    /// <summary>The id of the character or sister whose portrait is shown; 0 for none.</summary>
    public int PortraitId { get; private set; }

    public Observable<int> OnClickTab => tab.OnClick;

    /// <summary>Raised with -1 for the left arrow, and with 1 for the right one.</summary>
    public Observable<int> OnClickArrow => arrows.OnClick;
    public Observable<Unit> OnClickMaximize => maximizeButton.OnClick;
    public Observable<Unit> OnClickMaximizeClose => maximizeCloseButton.OnClick;

    public override void Initialize()
    {
        PortraitRoot = Portrait.Object.Parent!.Place;
        nameY = CharaNameRoot.Place.LocalPosition.Y;
        home = (PortraitRoot.LocalPosition, PortraitRoot.LocalScale.X);
    }

    /// <summary>Releases the large pictures while another sub-screen is shown.</summary>
    public override Task Hide()
    {
        Portrait.Unload();
        PortraitId = 0;
        Background.Hide();
        return base.Hide();
    }

    /// <summary>Shows one page in the window. The page is created when it is first needed.</summary>
    public TPage ShowPage<TPage>(string path, Template template)
        where TPage : Component
    {
        if (!pages.TryGetValue(path, out SceneObject? shown))
            shown = pages[path] = template.Instantiate(pageRoot);
        foreach (SceneObject page in pages.Values)
            page.SetActive(page == shown);
        return shown.Get<TPage>()!;
    }

    /// <param name="tabs">The tabs to show; null hides the tab bar.</param>
    public void UpdateTabs(TabModel? tabs)
    {
        tab.Object.SetActive(tabs is not null);
        if (tabs is not null)
            tab.Show(tabs);
    }

    /// <summary>Lets the character or sister smile and speak a line.</summary>
    /// <param name="voice">The number of the voice line; 0 for none.</param>
    public void Cheer(int voice)
    {
        Portrait.UpdateFace(HappyFace);
        if (voice > 0)
            SoundManager.Instance.PlayVoiceAsync(PortraitId, $"vo_c{PortraitId}_{voice:0000}", VoiceChannel, default).Forget();
    }

    /// <summary>Gives the character or sister her usual face again.</summary>
    public virtual void Calm() => Portrait.UpdateFace(UsualFace);

    public void SetArrowActive(bool isShown) => arrows.SetActiveArrow(isShown);

    public void SetAttentionActive(bool isShown) => AttentionText.SetActive(isShown);

    public void SetMaximizeActive(bool isShown) => maximizeButton.Object.SetActive(isShown);

    public void ChengeWindowSize(CharaDetailWindowSize size)
    {
        foreach ((int index, SceneObject window) in WindowList.Index())
            window.SetActive(index == (int)size);
    }

    /// <summary>Moves the name plate down if there is no footer: otherwise, the character's legs would be visible below it.</summary>
    public void SetNameRootLow(bool isLow) =>
        CharaNameRoot.Place.LocalPosition = CharaNameRoot.Place.LocalPosition with { Y = nameY - (isLow ? NameHeight : 0) };

    /// <summary>Replaces the portrait. It stays invisible until all its layers are loaded, and then fades in.</summary>
    protected async Task ChangePortrait(int id, Func<Task> load)
    {
        CanvasGroup layers = Portrait.Object.GetOrAdd<CanvasGroup>();
        layers.Alpha = 0;
        Portrait.Unload();
        await load();
        PortraitId = id;
        if (!IsDestroyed)
            UIUtility.Fade(layers.Object, UIUtility.CommonTime, from: 0, to: 1);
    }

    public virtual async Task Maximize()
    {
        await Rearrange(uiAlpha: 0, maximizeTarget.LocalPosition, maximizeTarget.LocalScale.X);
        Ui.Object.SetActive(false);
        maximizedRoot.SetActive(true);
    }

    public virtual Task UnMaximize()
    {
        maximizedRoot.SetActive(false);
        Ui.Object.SetActive(true);
        return Rearrange(uiAlpha: 1, home.Position, home.Scale);
    }

    Task Rearrange(float uiAlpha, Vector3 position, float scale)
    {
        UIUtility.Fade(Ui.Object, FadeSeconds, Ui.Alpha, uiAlpha);
        UIUtility.Slide(PortraitRoot.Object, MoveSeconds, null, PortraitRoot.LocalPosition, position, Ease.OutCubic);
        UIUtility.Scale(PortraitRoot.Object, MoveSeconds, PortraitRoot.LocalScale.X, scale, easeType: Ease.OutCubic);
        return Clock.Delay((int)(MoveSeconds * 1000), Gone);
    }
}
