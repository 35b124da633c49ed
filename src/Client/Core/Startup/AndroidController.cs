namespace VEM.Core;

/// <summary>Passes the back key, pauses and the program's end on to the client.</summary>
public sealed class AndroidController : Component
{
    const int BackKey = 27;
    readonly Subject<int> onClickBackKey = new();
    Action? onPause;
    Action? onResume;
    Action? onQuit;

    /// <summary>The slots of the open popups, the newest last. The last one answers the back key.</summary>
    public List<int> PopupIndexList { get; } = [];

    public Observable<int> OnClickBackKey => onClickBackKey;

    public void Initialize() { }

    public void SetOnPause(Action? action) => onPause = action;

    public void SetOnResume(Action? action) => onResume = action;

    public void SetOnQuit(Action? action) => onQuit = action;

    public void ClearAction() => onPause = onResume = onQuit = null;

    protected override void OnEnable() => Application.StateChanged += Follow;

    protected override void OnDisable() => Application.StateChanged -= Follow;

    protected override void Update()
    {
        if (!GameLoop.Current.Input.BackWentDown || !LoadingController.IsInitialized() || LoadingController.IsLoadingPlay())
            return;
        // The platform's list lies over the screen, and the pages that it opens over the list.
        if (PopupIndexList.Count == 0 && NavigationDrawer.Existing is { IsOpen: true } drawer)
            drawer.Toggle();
        else
            onClickBackKey.OnNext(BackKey);
    }

    void Follow(ApplicationState state)
    {
        VEMDebug.Log($"pause: {state == ApplicationState.Paused}");
        (
            state switch
            {
                ApplicationState.Paused => onPause,
                ApplicationState.Running => onResume,
                _ => onQuit,
            }
        )?.Invoke();
    }

    protected override void OnDestroy() => onClickBackKey.Dispose();
}
