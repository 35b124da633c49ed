namespace VEM.Core;

/// <summary>Tells the client about the back key, about pauses, and about the end of the program.</summary>
public sealed class AndroidController : Component
{
    const int BackKey = 27;
    readonly Subject<int> onClickBackKey = new();
    Action? onPause;
    Action? onResume;
    Action? onQuit;

    /// <summary>The indices of the open popups, the newest last. Only the newest popup reacts to the back key.</summary>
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
        // Popups are above the platform's menu, so they are closed first.
        if (PopupIndexList.Count > 0 || !NavigationDrawer.TryClose())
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
