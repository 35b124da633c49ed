namespace VEM.Network;

/// <summary>Failures: the player reads what happened, and after most of them the client starts anew.</summary>
public static partial class HttpClient
{
    /// <summary>A failure that is being told, up to the restart after it. Others that come meanwhile end with it.</summary>
    static Task? failure;
    static bool isRestarting;

    /// <summary>Shows the player where to get a newer version of the game. The platform sets it.</summary>
    public static Func<Task> OpenUpdateMenu { get; set; } = () => Task.CompletedTask;

    /// <summary>Raised when the client begins anew, before the screen goes.</summary>
    public static event Action? Restarting;

    /// <summary>How often the client has begun anew.</summary>
    public static int Restarts { get; private set; }

    /// <summary>
    /// Whether the client is on its way to the pre-start screen, or will be when the player has read why: what the old screens
    /// still do is in vain.
    /// </summary>
    public static bool IsRestarting => isRestarting || failure is { IsCompleted: false };

    /// <summary>Tells of a failure that is none of the server's, and starts the client anew when the player has read it.</summary>
    /// <param name="error">For the log.</param>
    /// <param name="message">What the player reads; without it only that there was an error.</param>
    /// <returns>Ends as soon as the dialog is open.</returns>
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
            // Those who wait for the popups that go must find the failure under way.
            await Task.Yield();
            await PopupController.HideAll();
            await Show(Dialog("エラー", message, TextType.CLOSE, Se.Cancel), opened.SetResult);
            await StartAnew();
        }
    }

    static Task OnError(NetworkResult result, bool offersUpdate)
    {
        if (failure is not { IsCompleted: false })
            failure = Tell();
        return failure;

        async Task Tell()
        {
            await ShowErrorMessage(result);
            if (offersUpdate && result.Type == ResultType.VersionUp)
                await OpenUpdateMenu();
            await StartAnew();
        }
    }

    /// <summary>Shows what happened, and waits until the player has read it.</summary>
    static Task ShowErrorMessage(NetworkResult result)
    {
        bool isNews = result.Type is ResultType.Maintenacce or ResultType.VersionUp or ResultType.AssetUpdate;
        bool leadsToTitle = result.Code == BackToTitleCode && result.Type != ResultType.Maintenacce;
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
            string.IsNullOrEmpty(message) ? "エラーが発生しました。" : message,
            [new(DialogButton.Close, sound), new(DialogButton.No, sound), new(DialogButton.Yes)],
            autoHide: true
        );

    /// <summary>Shows a dialog that interrupts whatever the client does, and waits for its answer.</summary>
    /// <param name="resumeButton">After it the client goes on, under the overlay that it had.</param>
    internal static async Task<IPopupData> Show(PopupDialogModel dialog, Action? opened = null, int? resumeButton = null)
    {
        SceneController.Service.Screen?.HideUnfinished();
        // The call may have been made under a cover that nobody else will take away.
        if (FadeManager.Existing is { IsFade: true } cover)
            cover.FadeIn(0, FadeColor.black);
        Func<Task> resume = await LoadingController.Interrupt();
        Observable<IPopupData> answer = await PopupController.Show<PopupDialogPresenter>(dialog, OpenedCallBack: opened);
        IPopupData pressed = await answer.FirstAsync();
        if (pressed.BtnId == resumeButton)
            await resume();
        return pressed;
    }

    /// <summary>Leaves everything and begins again at the pre-start screen.</summary>
    public static void Restart() => StartAnew().Forget();

    static async Task StartAnew()
    {
        if (isRestarting)
            return;
        isRestarting = true;
        Restarts++;
        try
        {
            // What hides may wait in the game's time, which a battle may have stopped.
            EndPause();
            Restarting?.Invoke();
            await Task.WhenAll(FooterController.Hide(), HeaderController.Hide(), PopupController.HideAll());
            await SceneController.OnEnd(new SceneModel(new PresenterModel(Presenter.PreStart, null), null, isRelease: true));
            // A battle's menu that was closed with the rest has given the battle its speed back.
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
