namespace VEM.Network;

/// <summary>The handling of failures: the player is told what happened, and after most of them the client restarts.</summary>
public static partial class HttpClient
{
    const string ConnectionLost = "通信エラーが発生しました。";

    /// <summary>The failure that is being reported, until the client has restarted. Further failures are not reported meanwhile.</summary>
    static Task? failure;
    static bool isRestarting;
    static (GameLoop Game, Task<bool> Answer)? reconnection;

    /// <summary>Raised when the client restarts, before the old screen is destroyed.</summary>
    public static event Action? Restarting;

    /// <summary>How many times the client has restarted.</summary>
    public static int Restarts { get; private set; }

    /// <summary>
    /// Whether the client is restarting, or will restart when the player has closed the error dialog. Old screens stop their work then.
    /// </summary>
    public static bool IsRestarting => isRestarting || failure is { IsCompleted: false };

    /// <summary>
    /// Reports a failure that doesn't come from the server, and restarts the client when the player has closed the dialog.
    /// </summary>
    /// <param name="error">The text for the log.</param>
    /// <param name="message">The text for the player. Without it, the dialog only says that there was an error.</param>
    /// <returns>Completes as soon as the dialog is open, or immediately if another failure is already being reported.</returns>
    public static async Task ErrorPopup(string error, string? message = null)
    {
        VEMDebug.LogError(error);
        if (failure is { IsCompleted: false })
            return;
        var opened = new TaskCompletionSource();
        failure = Tell();
        failure.Forget();
        await Task.WhenAny(opened.Task, failure);

        async Task Tell()
        {
            // Wait until `failure` is set: closing the popups lets their callers continue, and these check `failure`.
            await Task.Yield();
            await PopupController.HideAll();
            await Show(Dialog("エラー", message, TextType.CLOSE, Se.Cancel), opened.SetResult);
            await StartAnew();
        }
    }

    /// <summary>Returns whether the same request may succeed later.</summary>
    static bool CanRetry(NetworkResult result) =>
        !IsRestarting && (result.Type is ResultType.Error or ResultType.Invalid) && result.Code != AnswerCode.BackToTitle;

    /// <summary>
    /// Tells the player that the connection is lost, and asks whether to try again. If not, the client restarts. Calls that fail while the
    /// question is open share its answer.
    /// </summary>
    internal static Task<bool> IsToReconnect()
    {
        if (reconnection is not { Answer.IsCompleted: false } || reconnection.Value.Game != GameLoop.Current)
            reconnection = (GameLoop.Current, IsToRetry(ConnectionLost));
        return reconnection.Value.Answer;
    }

    /// <summary>
    /// Tells the player about a failure, and asks whether to try again. The client restarts only if the player presses the button for the
    /// title, not the cross, because a restart loses what isn't finished.
    /// </summary>
    static async Task<bool> IsToRetry(string message)
    {
        const int Retry = DialogButton.No;
        const int ToTitle = DialogButton.Yes;
        var dialog = new PopupDialogModel(
            PopupController.NoticeLayer,
            ["リトライ", "タイトル"],
            "エラー",
            message,
            [new(DialogButton.Close), new(Retry), new(ToTitle)],
            autoHide: true
        )
        {
            AdvisesNo = true,
        };
        IPopupData pressed = await Show(dialog, resumes: Retries);
        if (pressed.BtnId == ToTitle)
            Restart();
        return Retries(pressed);

        // Closing the question without an answer is not a retry.
        static bool Retries(IPopupData answer) => answer is not PopupService.ClosedPopupData && answer.BtnId != ToTitle;
    }

    static Task OnError(NetworkResult result, bool offersUpdate)
    {
        if (failure is not { IsCompleted: false })
            failure = Tell();
        return failure;

        async Task Tell()
        {
            await ShowErrorMessage(result);
            if (offersUpdate && result.Type == ResultType.VersionUp && KavGamesStoreSdkManager.Existing is { } platform)
                await platform.OpenUpdate();
            await StartAnew();
        }
    }

    /// <summary>Shows what happened, and waits until the player has read it.</summary>
    static Task ShowErrorMessage(NetworkResult result)
    {
        bool isNews = result.Type is ResultType.Maintenacce or ResultType.VersionUp or ResultType.AssetUpdate;
        bool leadsToTitle = result.Code == AnswerCode.BackToTitle && result.Type != ResultType.Maintenacce;
        string title =
            isNews ? "確認"
            : leadsToTitle ? "更新"
            : "エラー";
        return Show(Dialog(title, result.Message, leadsToTitle ? TextType.GOTO_TITLE : TextType.CLOSE));
    }

    static PopupDialogModel Dialog(string title, string? message, TextType button, string sound = "") =>
        new(
            PopupController.NoticeLayer,
            [button],
            title,
            TextOf(message),
            [new(DialogButton.Close, sound), new(DialogButton.No, sound), new(DialogButton.Yes)],
            autoHide: true
        );

    static string TextOf(string? message) => string.IsNullOrEmpty(message) ? "エラーが発生しました。" : message;

    /// <summary>Shows a dialog that interrupts whatever the client is doing, and waits until the player has pressed a button.</summary>
    /// <param name="resumes">
    /// Returns whether the client continues after this answer. If so, the loading overlay appears again, if there was one.
    /// </param>
    internal static async Task<IPopupData> Show(PopupDialogModel dialog, Action? opened = null, Func<IPopupData, bool>? resumes = null)
    {
        SceneController.Service.Screen?.HideUnfinished();
        // Remove the fade if the call was made while the screen was covered: nothing else would.
        if (FadeManager.Existing is { IsFade: true } cover)
            cover.FadeIn(0, FadeColor.black);
        Func<Task> resume = await LoadingController.Interrupt();
        Observable<IPopupData> answer = await PopupController.Show<PopupDialogPresenter>(dialog, OpenedCallBack: opened);
        IPopupData pressed = await answer.FirstAsync();
        if (resumes?.Invoke(pressed) == true)
            await resume();
        return pressed;
    }

    /// <summary>Closes everything and restarts at the pre-start screen.</summary>
    public static void Restart() => StartAnew().Forget();

    static async Task StartAnew()
    {
        if (isRestarting)
            return;
        isRestarting = true;
        Restarts++;
        try
        {
            // End a battle's pause first: some closing animations stand still while the game is paused.
            EndPause();
            Restarting?.Invoke();
            await Task.WhenAll(FooterController.Hide(), HeaderController.Hide(), PopupController.HideAll());
            await SceneController.OnEnd(new SceneModel(new PresenterModel(Presenter.PreStart, null), null, isRelease: true));
            // Closing a battle's menu has restored the battle's own speed, so reset the speed again.
            EndPause();
        }
        finally
        {
            isRestarting = false;
        }
    }

    static void EndPause()
    {
        Clock.Scale = 1;
        if (GameManager.Existing is { } game)
            game.IsPauseGame = false;
    }
}
