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

    /// <summary>
    /// Closes what is open above the screen and isn't a popup. If it returns false, there was nothing, and the screen gets the back key.
    /// </summary>
    public Func<bool> CloseOverlay { get; set; } = () => false;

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
        // Popups are above the overlay.
        if (PopupIndexList.Count > 0 || !CloseOverlay())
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
}
