namespace VEM.Widgets;

/// <summary>
/// A button with an animated skeleton. It plays an idle loop; while the pointer is over it, it plays an entry and then another loop. It
/// uses game time, so it doesn't respond while the game is paused.
/// </summary>
public sealed class ButtonWrapper_Skeleton : ButtonWrapper
{
    /// <summary>The names of the skeleton's animations.</summary>
    enum btnAnimCut
    {
        /// <summary>The idle loop.</summary>
        cut_01,

        /// <summary>Played once when the pointer moves over the button.</summary>
        cut_02,

        /// <summary>The loop while the pointer stays over the button.</summary>
        cut_03,
    }

    [FromTemplate(Optional = true)]
    SkeletonGraphic? skeleton;

    btnAnimCut currentState;
    SKColor? defaultColor;
    IDisposableAsset<SkeletonData>? loaded;
    readonly LatestOperation operation = new();

    /// <summary>The time in seconds from the press to the hold.</summary>
    public float ButtonHoldnDelayTime { get; set; } = 1;

    protected override bool KeepsRealTime => false;
    protected override float HoldTime => ButtonHoldnDelayTime;
    protected override bool LeavingEndsHold => true;

    public override void Initialize()
    {
        InitializeSkeleton();
        base.Initialize();
    }

    void InitializeSkeleton()
    {
        if (skeleton is null)
            return;
        defaultColor ??= skeleton.Color;
        skeleton.Object.SetActive(true);
        skeleton.TimeScale = 1;
        MouseOutAnim();
    }

    public override void UpdateInteractable(bool value)
    {
        SetInteractable(value);
        if (skeleton is null)
            return;
        SKColor own = defaultColor ??= skeleton.Color;
        skeleton.Color = value ? own : own.Darker();
    }

    /// <summary>Sets whether the button can be used, without changing its colour.</summary>
    public void SetInteractable(bool value) => button.interactable = value;

    /// <summary>Loads another skeleton. If there is none at the path, the button shows nothing.</summary>
    /// <param name="loadedActiveChange">Whether to show the button once the skeleton is loaded.</param>
    public async Task SetSkeletonData(string path, bool loadedActiveChange)
    {
        CancellationToken dropped = operation.Begin();
        IDisposableAsset<SkeletonData>? asset = await AssetWrapper<SkeletonData>.Load(path, dropped);
        if (dropped.IsCancellationRequested)
        {
            asset?.Dispose();
            return;
        }
        loaded?.Dispose();
        loaded = asset;
        if (skeleton is not null)
            skeleton.Data = asset?.Value;
        if (loadedActiveChange)
            Object.SetActive(true);
        Play(btnAnimCut.cut_01, loop: true);
    }

    protected override void PointerCame() => MouseOverAnim();

    protected override void PointerLeft() => MouseOutAnim();

    public void MouseOverAnim()
    {
        currentState = btnAnimCut.cut_02;
        if (Play(btnAnimCut.cut_02, loop: false) is { } entry)
            entry.Complete += OnCompleteMouseOverAnim;
    }

    public void MouseOutAnim()
    {
        currentState = btnAnimCut.cut_01;
        Play(btnAnimCut.cut_01, loop: true);
    }

    void OnCompleteMouseOverAnim(TrackEntry entry)
    {
        if (currentState != btnAnimCut.cut_01)
            Play(btnAnimCut.cut_03, loop: true);
    }

    /// <summary>
    /// Plays an animation from a reset skeleton, so that nothing of the previous animation remains. Returns null if the skeleton lacks it.
    /// </summary>
    TrackEntry? Play(btnAnimCut cut, bool loop)
    {
        skeleton?.Initialise(true);
        if (skeleton?.Data?.FindAnimation(cut.ToString()) is null)
            return null;
        TrackEntry entry = skeleton.State!.SetAnimation(0, cut.ToString(), loop);
        skeleton.Update(0);
        return entry;
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        MouseOutAnim();
    }

    public override void Dispose()
    {
        operation.Cancel();
        loaded?.Dispose();
    }
}
