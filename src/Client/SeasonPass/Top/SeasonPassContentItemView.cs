namespace VEM.SeasonPass;

/// <summary>One reward of a season pass. If it can be received, it blinks, and a panel above its icon receives the taps.</summary>
[FromTemplate]
public sealed class SeasonPassContentItemView : Component
{
    /// <summary>The type of the panel's touch events. The touch events of the icon have the track as their type.</summary>
    public const int Receive = -1;

    const string UnlockPath = "Assets/AssetBundles/Sprites/SeasonPass/pass_unlock/pass_unlock_SkeletonData.asset";

    CommonIconView iconView = null!;
    CustomEventView panel = null!;
    SceneObject received = null!;
    SceneObject lockIcon = null!;
    SceneObject loopIcon = null!;
    SceneObject badgeCountRoot = null!;
    VEMTextLabel badgeCountText = null!;
    SkeletonUiView unlockAnim = null!;

    [FromTemplate]
    public CanvasGroup effect { get; private set; } = null!;

    /// <summary>Raised when the reward is clicked. The event's id is the row's id.</summary>
    public Observable<CustomEventData> OnClick =>
        iconView.OnClick.Select(tap => new CustomEventData(tap.Id, (int)Track, tap.Position, tap.PointerEvent)).Merge(panel.OnClick);

    public SeasonPassContentType Track { get; set; }

    public void Initialize()
    {
        iconView.Initialize(CustomeEventType.Click);
        panel.Initialize(CustomeEventType.Click);
    }

    public void Show(SeasonPassListItemModel row)
    {
        SeasonPassListItemContentModel? cell = row.Cells[(int)Track];
        Object.SetActive(cell is not null);
        if (cell is null)
            return;
        iconView.UpdateCountedReward(cell.Item, row.GetIdValue()).Forget();
        panel.UpdateView(row.GetIdValue(), Receive);
        panel.Object.SetActive(row.IsClear && cell is { IsOpen: true, IsReceived: false });
        received.SetActive(cell.IsReceived);
        lockIcon.SetActive(cell.IsLock);
        loopIcon.SetActive(cell.IsLoop);
        badgeCountRoot.SetActive(cell.StockCount > 1);
        badgeCountText.SetText($"{cell.StockCount}");
        unlockAnim.Unload();
    }

    /// <summary>Plays the animation of the opening lock.</summary>
    public async Task StartUnlockAnim()
    {
        bool isOvertaken = await unlockAnim.UpdateRender(UnlockPath, isAdjust: false);
        if (!isOvertaken && unlockAnim.RenderComp?.State is { } state)
            state.SetAnimation(0, "animation", loop: false).Complete += _ => lockIcon.SetActive(false);
    }
}
