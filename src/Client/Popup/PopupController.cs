using System.Diagnostics.CodeAnalysis;

namespace VEM.Popup;

/// <summary>Opens, hides and removes popups. Opening one returns a stream with a single value, the pressed button.</summary>
/// <remarks>Presenters use their <c>Ask</c> and <c>ShowWhile</c> instead.</remarks>
public static class PopupController
{
    public interface IService
    {
        void Setup(SceneObject? firstLayer, SceneObject? secondLayer, SceneObject? thirdLayer);
        SceneObject? GetLayer(PopupLayer layer);
        Task<Observable<IPopupData>> Show<T>(IPopupModel model, bool immediately, Action? openedCallBack)
            where T : PopupPresenterBase, new();
        Task<Observable<IPopupData>?> Show(int index, bool immediately);
        Task<Observable<IPopupData>> ShowBattle<T>(
            IPopupModel model,
            bool immediately,
            bool ignoreTimescale,
            int openType,
            Action? openedCallBack
        )
            where T : PopupPresenterBase, new();
        Task<IPopupData?> HideBattle(IPopupData? data, bool dispose, bool immediately, bool ignoreTimescale);
        Task Show_SimpleText(IPopupModel model, bool immediately, string text, float waitTime, Action? onCompleted);
        Task Show_SimpleAttentionText(
            IPopupModel model,
            bool immediately,
            string text,
            string attention,
            float waitTime,
            Action? onCompleted
        );
        Task<IPopupData?> Hide(IPopupData? data, bool dispose, bool immediately);
        Task HideAll(bool immediately);
        Observable<IPopupData> Resubscribe(IPopupData data);
        void Remove(int index);
        int SlotOf(IPopupModel model);
        PopupLayer TopLayer { get; }
        void RemoveAll();
        int GetPopupLength();
        bool IsOpeningPopup { get; }
        Observable<IPopupData> OnClose { get; }
    }

    /// <summary>
    /// How long after a press on a popup further presses in the same place are still meant for it. The popup needs about 0.25 seconds of that to
    /// close, so what was behind it ignores the player for at most 0.8.
    /// </summary>
    const double SecondsToStop = 1.05;

    static IService? service;

    public static IService Service
    {
        get => service ??= new PopupService();
        set => service = value;
    }

    /// <summary>
    /// Whether a popup is being opened. Other popups ignore presses meanwhile, so that a second tap doesn't open a second popup.
    /// </summary>
    public static bool IsOpeningPopup => Service.IsOpeningPopup;

    /// <summary>Raised when the player answers the newest popup that has no answer yet.</summary>
    public static Observable<IPopupData> OnClose => Service.OnClose;

    /// <summary>Whether popups with short texts must close immediately, before their time is over.</summary>
    public static bool IsSimplePopupClose { get; private set; }

    public static void SimplePopupClose(bool isClose) => IsSimplePopupClose = isClose;

    public static void Setup(SceneObject? firstLayer, SceneObject? secondLayer, SceneObject? thirdLayer = null)
    {
        LastPress = LastBeside = null;
        Service.Setup(firstLayer, secondLayer, thirdLayer);
    }

    public static SceneObject? GetLayer(PopupLayer layer) => Service.GetLayer(layer);

    /// <summary>
    /// Opens a popup. The task ends when it is open. The stream always gives an answer: -1 when the popup could not be shown or was
    /// removed.
    /// </summary>
    /// <param name="immediately">Whether to skip the animation.</param>
    public static Task<Observable<IPopupData>> Show<T>(IPopupModel model, bool immediately = false, Action? OpenedCallBack = null)
        where T : PopupPresenterBase, new() => Service.Show<T>(model, immediately, OpenedCallBack);

    /// <summary>Opens a popup again that was hidden but not removed. Returns null if the slot is empty.</summary>
    public static Task<Observable<IPopupData>?> Show(int index, bool immediately = false) => Service.Show(index, immediately);

    /// <summary>Opens a popup over a battle, which may be paused.</summary>
    public static Task<Observable<IPopupData>> ShowBattle<T>(
        IPopupModel model,
        bool immediately = false,
        bool ignoreTimescale = false,
        int openType = 0,
        Action? OpenedCallBack = null
    )
        where T : PopupPresenterBase, new() => Service.ShowBattle<T>(model, immediately, ignoreTimescale, openType, OpenedCallBack);

    /// <summary>Closes the popup that gave this answer.</summary>
    /// <param name="dispose">
    /// Whether to remove the popup. If not, it is kept for a later <see cref="Show(int, bool)"/> or <see cref="Resubscribe"/>.
    /// </param>
    public static Task<IPopupData?> Hide(IPopupData? data, bool dispose = true, bool immediately = false) =>
        Service.Hide(data, dispose, immediately);

    /// <param name="ignoreTimescale">Whether the game was paused for this popup. It continues when the popup has closed.</param>
    public static Task<IPopupData?> HideBattle(
        IPopupData? data,
        bool dispose = true,
        bool immediately = false,
        bool ignoreTimescale = false
    ) => Service.HideBattle(data, dispose, immediately, ignoreTimescale);

    /// <summary>Closes and removes all popups, one after the other. Callers that still wait get -1.</summary>
    public static Task HideAll(bool immediately = false) => Service.HideAll(immediately);

    /// <summary>Returns the next answer of a popup that has stayed open after an answer.</summary>
    public static Observable<IPopupData> Resubscribe(IPopupData data) => Service.Resubscribe(data);

    /// <summary>Removes a popup immediately, without an animation.</summary>
    public static void Remove(int index) => Service.Remove(index);

    /// <summary>Removes the popup of a model immediately, if there is one.</summary>
    public static void Remove(IPopupModel model)
    {
        if (IsOpen(model))
            Remove(Service.SlotOf(model));
    }

    /// <summary>Returns whether a model's popup is open or being opened.</summary>
    public static bool IsOpen(IPopupModel model) => Service.SlotOf(model) >= 0;

    /// <summary>The layer on which a new popup is above all others.</summary>
    public static PopupLayer TopLayer => Service.TopLayer;

    /// <summary>The layer for errors and notices, which must be visible whatever is open.</summary>
    public static PopupLayer NoticeLayer => TopLayer > PopupLayer.Second ? TopLayer : PopupLayer.Second;

    public static void RemoveAll() => Service.RemoveAll();

    /// <summary>Returns the number of popups, including hidden ones.</summary>
    public static int GetPopupLength() => Service.GetPopupLength();

    /// <summary>
    /// The newest press that belongs to a popup; null until then. That is one in its window, and also one beside the window if it hides the
    /// screen, or if the player has tapped there since before the popup opened: she hasn't seen what is behind it.
    /// </summary>
    public static PointerPress? LastPress { get; set; }

    /// <summary>The newest press beside a popup's window with which the player wanted to close the popup; null until then.</summary>
    public static PointerPress? LastBeside { get; set; }

    /// <summary>
    /// Whether the player goes on pressing where she has just pressed a popup. If it has closed meanwhile, she doesn't mean what was behind it.
    /// </summary>
    [MemberNotNullWhen(true, nameof(LastPress))]
    public static bool IsForPopup => CurrentPress.IsInSeriesOf(LastPress) && CurrentPress.Time - LastPress.Time < SecondsToStop;

    /// <summary>
    /// Whether the player has pressed a popup that has closed, and still goes on pressing where it was, without a pause. Nothing may be spent
    /// then, however long ago it has closed.
    /// </summary>
    public static bool IsStillPressing => Continues(LastPress);

    /// <summary>Whether the player has closed a popup by pressing beside its window, and still goes on pressing there.</summary>
    public static bool IsStillBeside => Continues(LastBeside);

    static bool Continues(PointerPress? press) => CurrentPress.IsInSeriesOf(press) && CurrentPress.Time > press.Time;

    static PointerPress CurrentPress => GameLoop.Current.Input.CurrentPress;

    /// <summary>
    /// Shows a short text that closes by itself. If one is already shown, the new text follows it. In that case the task ends immediately,
    /// and <paramref name="onCompleted"/> is not called.
    /// </summary>
    public static Task Show_SimpleText(
        IPopupModel model,
        bool immediately,
        string text,
        float waitTime = 2.0f,
        Action? onCompleted = null
    ) => Service.Show_SimpleText(model, immediately, text, waitTime, onCompleted);

    /// <summary>Does the same as <see cref="Show_SimpleText"/>, with a second line that asks for attention.</summary>
    public static Task Show_SimpleAttentionText(
        IPopupModel model,
        bool immediately,
        string text,
        string attention,
        float waitTime = 2.0f,
        Action? onCompleted = null
    ) => Service.Show_SimpleAttentionText(model, immediately, text, attention, waitTime, onCompleted);
}
