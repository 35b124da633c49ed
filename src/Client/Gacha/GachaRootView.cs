namespace VEM.Gacha;

/// <summary>The background behind all of the gacha's sub-screens, and the white cover above them.</summary>
[FromTemplate]
public sealed class GachaRootView : HostView
{
    const string PlainBackground = "Assets/AssetBundles/Background/CharaDetail/Sprite/charapage_bg_none.png";
    const float EntryTime = 0.35f;
    const float EntryDistance = 70;

    /// <summary>The opacity from which the white cover hides the screen.</summary>
    const float HidingAlpha = 0.5f;

    readonly LatestOperation fading = new();
    bool isWhite;

    SceneObject backgroundRoot = null!;
    SpriteView background_back = null!;
    SpriteView background_front = null!;

    /// <summary>The parent of the front layer, which slides in.</summary>
    CanvasGroup frontRoot = null!;

    SceneObject effectRoot = null!;
    CanvasGroup fadeCanvas = null!;

    public bool HasBackground => background_back.GetSprite() is not null;

    /// <summary>
    /// Sets the background for a sub-screen. The gacha's main screen loads its pictures itself, and a character's detail screen has its own
    /// background.
    /// </summary>
    public void UpdateBgType(GachaPresenterType type)
    {
        SetBackgroundRootEnable(type != GachaPresenterType.CharaDetail);
        effectRoot.SetActive(type == GachaPresenterType.Execution);
        if (type == GachaPresenterType.Execution)
            ShowPlain().Forget();
    }

    public void SetBackgroundRootEnable(bool isShown) => backgroundRoot.SetActive(isShown);

    /// <param name="bgId">
    /// The id of the gacha's pictures. If it is only a number, the gacha has no pictures, and the plain background is shown.
    /// </param>
    public async Task UpdateBackground(string bgId)
    {
        if (int.TryParse(bgId, out _))
        {
            await ShowPlain();
            return;
        }
        string path = GachaRootModel.GachaSpritePath + bgId;
        await Task.WhenAll(
            background_back.UpdateRender($"{path}_back.png", keepActive: true),
            background_front.UpdateRender($"{path}_front.png")
        );
        if (IsDestroyed)
            return;
        GameLoop.Current.Motion.Stop(frontRoot.Object);
        UIUtility.Fade(frontRoot.Object, UIUtility.CommonTime, from: 0, to: 1);
        UIUtility.SlideHorizontal(frontRoot.Object, EntryTime, from: -EntryDistance, to: 0, easeType: Ease.OutCubic);
    }

    Task ShowPlain()
    {
        background_front.UpdateToBlank();
        return background_back.UpdateRender(PlainBackground, keepActive: true);
    }

    /// <summary>Covers the whole scene with white. Ends immediately if it is already white.</summary>
    public Task RootFadeOut(float time) => isWhite ? Task.CompletedTask : Fade(1, time);

    public Task RootFadeIn(float time) => fadeCanvas.Object.ActiveSelf ? Fade(0, time) : Task.CompletedTask;

    /// <summary>Nobody means what the white still hides.</summary>
    protected override void Update() => fadeCanvas.CatchesHits = fadeCanvas.Alpha > HidingAlpha;

    async Task Fade(float alpha, float time)
    {
        CancellationToken overtaken = fading.Begin(Gone);
        isWhite = false;
        SceneObject cover = fadeCanvas.Object;
        cover.SetActive(true);
        GameLoop.Current.Motion.Stop(cover);
        UIUtility.Fade(cover, time, from: fadeCanvas.Alpha, to: alpha);
        await Clock.Delay(TimeSpan.FromSeconds(time), Gone);
        if (overtaken.IsCancellationRequested)
            return;
        isWhite = alpha == 1;
        if (alpha == 0)
        {
            fadeCanvas.Alpha = 0;
            cover.SetActive(false);
        }
    }
}
