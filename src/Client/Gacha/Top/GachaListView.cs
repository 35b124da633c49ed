namespace VEM.Gacha;

/// <summary>The window with the banners of all gachas. It slides in from the side.</summary>
[FromTemplate]
public sealed class GachaListView : Component
{
    SceneObject window = null!;
    ListView list = null!;
    ButtonWrapper bannerButton = null!;
    SceneObject openIcon = null!;
    SceneObject closeIcon = null!;
    SceneObject newIcon = null!;

    /// <summary>Covers the screen while the window is open. A tap on it closes the window.</summary>
    CustomEventView closePanel = null!;

    readonly EarlyTapGuard guard = new();
    readonly ListModel rows = new(CustomeEventType.Click);

    /// <summary>How far the window slides.</summary>
    public float Way { get; set; }
    public bool IsOpen { get; private set; }

    /// <summary>Raised when the player taps the button that opens and closes the window, or the screen beside the open window.</summary>
    public Observable<Unit> OnClick => bannerButton.OnClick.Merge(closePanel.OnClick.Where(_ => IsOpen).AsUnitObservable());

    // The button slides away. The second half of a double click would hit a banner in its place.
    public Observable<CustomEventData> OnClickList => list.OnClick.Where(_ => !guard.IsForBefore);

    public void InitializeList(GachaTopModel lineup)
    {
        closePanel.Initialize(CustomeEventType.Click);
        rows.SetListItems([.. lineup.GachaDataList.Select((_, index) => new GachaSubListItemModel(lineup, index))]);
        list.Initialize(rows);
    }

    public void UpdateList(GachaTopModel lineup)
    {
        newIcon.SetActive(lineup.GachaDataList.Any(gacha => gacha.IsNew));
        list.UpdateView(rows);
    }

    /// <param name="current">The row to which the list scrolls when the window opens.</param>
    public async Task Toggle(int current)
    {
        IsOpen = !IsOpen;
        guard.Begin();
        if (IsOpen)
            list.ScrollTo(current);
        openIcon.SetActive(!IsOpen);
        closeIcon.SetActive(IsOpen);
        closePanel.Object.SetActive(true);
        GameLoop.Current.Motion.Stop(window);
        UIUtility.SlideHorizontal(window, UIUtility.CommonTime, from: window.Place.LocalPosition.X, to: IsOpen ? Way : 0);
        // The panel stays for a moment. The second half of a double click beside the window would hit the button behind it.
        await Clock.DelayReal(TimeSpan.FromSeconds(IsOpen ? UIUtility.CommonTime : PointerPress.DoubleClick), Gone);
        closePanel.Object.SetActive(IsOpen);
    }
}
