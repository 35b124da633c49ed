namespace VEM.SceneManagement;

// The methods that open popups and dialogs. A popup closes at the latest when the method that opened it ends.
public abstract partial class ActionPresenter
{
    /// <summary>Opens a popup, waits until the player has pressed a button, and closes it.</summary>
    /// <param name="immediately">Whether to open it without its animation.</param>
    /// <returns>The pressed button. Its id is -1 if the popup was closed without one, or could not be shown.</returns>
    protected Task<IPopupData> Ask<T>(IPopupModel popup, bool immediately = false)
        where T : PopupPresenterBase, new() => Converse<T>(popup, _ => Task.FromResult(false), immediately);

    /// <summary>Opens a popup that can stay open after its buttons are pressed, such as a menu.</summary>
    /// <param name="popup">The popup's model. Its <c>AutoHide</c> must be off.</param>
    /// <param name="act">
    /// Handles a pressed button, and returns whether the popup stays open. It also stays open if the server refuses a call in this
    /// function.
    /// </param>
    /// <returns>The last button that was pressed.</returns>
    protected Task<IPopupData> ShowWhile<T>(IPopupModel popup, Func<IPopupData, Task<bool>> act, bool immediately = false)
        where T : PopupPresenterBase, new() =>
        popup.AutoHide
            ? throw new ArgumentException("A popup that hides itself answers only once.", nameof(popup))
            : Converse<T>(popup, act, immediately);

    async Task<IPopupData> Converse<T>(IPopupModel popup, Func<IPopupData, Task<bool>> act, bool immediately)
        where T : PopupPresenterBase, new()
    {
        CancellationToken gone = Gone;
        StopIfOver(gone);
        if (popup is IReceipt receipt)
            await PlayEntrances(receipt.Received);
        // When the presenter ends, close the popup, even if it is still loading.
        using CancellationTokenRegistration closing = gone.Register(() => PopupController.Remove(popup));
        try
        {
            return await Listen(popup, await PopupController.Show<T>(popup, immediately), act, gone);
        }
        finally
        {
            PopupController.Remove(popup);
        }
    }

    async Task<IPopupData> Listen(
        IPopupModel popup,
        Observable<IPopupData> answers,
        Func<IPopupData, Task<bool>> act,
        CancellationToken gone
    )
    {
        while (true)
        {
            StopIfOver(gone);
            if (PopupController.IsOpen(popup))
                Uncover();
            IPopupData pressed = await answers.FirstAsync(gone);
            StopIfOver(gone);
            bool goesOn = pressed is not PopupService.ClosedPopupData && PopupController.IsOpen(popup);
            if (goesOn)
                await Attempt(async () => goesOn = await act(pressed));
            if (!goesOn && PopupController.IsOpen(popup))
                await PopupController.Hide(pressed);
            StopIfOver(gone);
            if (!goesOn || !PopupController.IsOpen(popup))
                return pressed;
            answers = PopupController.Resubscribe(pressed);
        }
    }

    /// <summary>Asks a question.</summary>
    /// <returns>Whether the player has answered yes.</returns>
    protected async Task<bool> CheckDialogPopup(string title, string text, TextType no = TextType.NO, TextType yes = TextType.YES) =>
        (await Ask<PopupDialogCheckPresenter>(Dialog(title, text, no, yes))).BtnId == DialogButton.Yes;

    /// <summary>Asks how to sort and filter a list.</summary>
    /// <returns>Null if the player has cancelled.</returns>
    protected async Task<ListSettings?> AskListSettings(DisplayChoices choices, ListSettings settings)
    {
        var draft = new PopupDisplaySettingModel(choices, settings, PopupController.TopLayer);
        return (await Ask<PopupDisplaySettingPresenter>(draft)).BtnId == (int)PopupDisplaySettingButtons.OK ? draft.Settings : null;
    }

    /// <summary>Lets the player change the settings, and stores them when they are accepted.</summary>
    /// <param name="bgmChannels">The music channels whose volume changes while the player moves the slider.</param>
    protected Task<IPopupData> AttendSettings(
        PopupConfigPresenterType opener,
        int[] bgmChannels,
        PopupLayer layer = PopupLayer.First,
        PopupButton[]? buttons = null
    )
    {
        var settings = new PopupConfigModel(layer, buttons ?? PopupButtons.CrossNoYes, opener, autoHide: false);
        settings.SetBgmChannel(bgmChannels);
        return ShowWhile<PopupConfigPresenter>(settings, pressed =>
        {
            if (pressed.BtnId == (int)PopupConfigModelButtons.Accept)
                settings.UpdateSaveData();
            return Task.FromResult(false);
        });
    }

    /// <summary>Shows a notice with a close button, and waits until the player has closed it.</summary>
    protected Task OpenDialogPopup(string title, string text) => Ask<PopupDialogCheckPresenter>(Dialog(title, text, TextType.CLOSE));

    /// <summary>Tells the player why her tap has done nothing, or what she has asked. She can tap again, so she may close it at once.</summary>
    protected Task Explain(string title, string text)
    {
        PopupDialogModel dialog = Dialog(title, text, TextType.CLOSE);
        dialog.IsAskedFor = true;
        return Ask<PopupDialogCheckPresenter>(dialog);
    }

    /// <summary>Shows a notice that can only be closed with its cross.</summary>
    protected Task NoButtonDialogPopup(string title, string text) => Ask<PopupDialogNoButtonPresenter>(Dialog(title, text));

    /// <summary>Tells the player that a feature is still under development.</summary>
    protected internal Task TestMessage() => Explain("開発中", "現在、開発中です");

    /// <summary>Creates a dialog above everything that is open. The id of the pressed button is a <see cref="DialogButton"/>.</summary>
    protected static PopupDialogModel Dialog(string title, string text, params TextType[] labels) =>
        new(PopupController.TopLayer, labels, title, text, PopupButtons.CrossNoYes, autoHide: true);

    /// <summary>Tells the player why something is locked. Without a reason only a sound is played.</summary>
    protected static void TellWhyLocked(string reason)
    {
        PlaySe(reason.Length > 0 ? Se.Notice : Se.Cancel);
        if (reason.Length > 0)
            OpenSimplePopup(reason);
    }

    /// <summary>Shows a short text. It closes by itself after the time that it takes to read it.</summary>
    protected static void OpenSimplePopup(string text)
    {
        var popup = new PopupSimpleTextModel(PopupController.NoticeLayer);
        PopupController.Show_SimpleText(popup, immediately: false, text, Math.Max(2, 1 + text.Length * 0.1f)).Forget();
    }
}
