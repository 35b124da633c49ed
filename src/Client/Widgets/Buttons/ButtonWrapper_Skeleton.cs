namespace VEM.Widgets;

/// <summary>
/// A button with an animated figure for a face. It idles, plays an entry and then a loop while the pointer is over it, and
/// keeps the game's time: in a paused game it rests.
/// </summary>
public sealed class ButtonWrapper_Skeleton : ButtonWrapper
{
    /// <summary>The figure's animations bear these names.</summary>
    enum btnAnimCut
    {
        /// <summary>The idle loop.</summary>
        cut_01,

        /// <summary>The pointer has come; played once.</summary>
        cut_02,

        /// <summary>The loop while the pointer stays.</summary>
        cut_03,
    }

    [FromTemplate(Optional = true)]
    SkeletonGraphic? skeleton;

    btnAnimCut currentState;
    SKColor? defaultColor;
    IDisposableAsset<SkeletonData>? loaded;
    readonly LatestOrder order = new();

    /// <summary>Seconds from the press to the hold.</summary>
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

    /// <summary>Locks the button, or not, without a change of its colour.</summary>
    public void SetInteractable(bool value) => button.interactable = value;

    /// <summary>Loads another figure. Without one under the path the button has no face.</summary>
    /// <param name="loadedActiveChange">Whether the button is shown once the figure is there.</param>
    public async Task SetSkeletonData(string path, bool loadedActiveChange)
    {
        CancellationToken dropped = order.Begin();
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

    /// <summary>Starts afresh, so that nothing of the animation before it remains.</summary>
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
        order.Cancel();
        loaded?.Dispose();
    }
}
