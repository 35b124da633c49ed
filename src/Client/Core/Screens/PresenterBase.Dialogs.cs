namespace VEM.SceneManagement;

// Dialogs. Each task ends when the dialog is open; the answer goes to the caller's action, unless the screen has ended.
public abstract partial class PresenterBase
{
    /// <summary>
    /// Says that something is not there yet. When the player has read it, the screen listens to its triggers again.
    /// </summary>
    protected Task TestMessage(Component view, Action? onClose = null) =>
        Open<PopupDialogPresenter>(view, UnderDevelopment(PopupLayer.First), _ =>
        {
            SubscribeTriggers(view);
            onClose?.Invoke();
        });

    static PopupDialogModel UnderDevelopment(PopupLayer layer) => Dialog([TextType.CLOSE], "開発中", "現在、開発中です", layer: layer);

    /// <summary>Asks a question; yes answers 2.</summary>
    protected static Task CheckDialogPopup(Component view, string _title, string _text, Action<IPopupData>? _OnClose) =>
        CheckDialogPopup(view, _title, _text, [TextType.NO, TextType.YES], _OnClose);

    /// <summary>Asks a question; the second label answers 2.</summary>
    protected static Task CheckDialogPopup(
        Component view,
        string _title,
        string _text,
        TextType[] _btnTexts,
        Action<IPopupData>? _OnClose
    ) => Open<PopupDialogCheckPresenter>(view, Dialog(_btnTexts, _title, _text, "SE_2002"), _OnClose);

    /// <summary>Shows a notice that has nothing but the close button.</summary>
    protected static Task NoButtonDialogPopup(Component view, string _title, string _text, Action<IPopupData>? _OnClose) =>
        Open<PopupDialogNoButtonPresenter>(view, Dialog([], _title, _text), _OnClose);

    /// <summary>Shows a notice.</summary>
    protected static Task OpenDialogPopup(Component view, string _title, string _text, Action<IPopupData>? _OnClose) =>
        Open<PopupDialogCheckPresenter>(view, Dialog([TextType.CLOSE], _title, _text), _OnClose);

    /// <summary>Shows a text that goes by itself; the screen listens to its triggers again at once.</summary>
    protected void OpenSimplePopup(Component _view, string _text)
    {
        PopupController.Show_SimpleText(new PopupSimpleTextModel(PopupLayer.Second), false, _text).Forget();
        SubscribeTriggers(_view);
    }

    /// <summary>A dialog whose buttons count up from the close button; all but the last of three sound like closing.</summary>
    static PopupDialogModel Dialog(
        TextType[] labels,
        string title,
        string text,
        string lastSound = "SE_2004",
        PopupLayer layer = PopupLayer.First
    )
    {
        int[] ids = [.. Enumerable.Range(0, labels.Length + 1)];
        string[] sounds = [.. ids.Select(id => id == 2 ? lastSound : "SE_2004")];
        return new PopupDialogModel(layer, labels, title, text, ids, true, sounds);
    }

    /// <returns>Whether the popup could be shown; the caller's action hears of it either way.</returns>
    static async Task<bool> Open<T>(Component view, IPopupModel model, Action<IPopupData>? onClose)
        where T : PopupPresenterBase, new()
    {
        bool isOpen = false;
        Observable<IPopupData> answer = await PopupController.Show<T>(model, false, () => isOpen = true);
        answer.TakeUntil(view.Gone).Subscribe(data => onClose?.Invoke(data));
        return isOpen;
    }
}
