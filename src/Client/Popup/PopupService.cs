namespace VEM.Popup;

/// <summary>
/// Keeps the popups in ten slots. Each opening has its own connection to its caller, so that an answer reaches the right one in whatever
/// order popups open and close.
/// </summary>
public sealed partial class PopupService : PopupController.IService
{
    const int SlotCount = 10;

    readonly SceneObject?[] layers = new SceneObject?[(int)PopupLayer.MAX];
    readonly PopupPresenterBase?[] cache = new PopupPresenterBase?[SlotCount];

    /// <summary>The open popups that have no answer yet, the newest last.</summary>
    readonly List<PopupCall> calls = [];

    /// <summary>
    /// The popup that is being opened; the newest if there are several. The older ones can be waiting for the answer to a newer dialog,
    /// such as the question whether to load their assets again.
    /// </summary>
    PopupCall? opening;

    public bool IsOpeningPopup => opening is not null;

    public Observable<IPopupData> OnClose => calls.Count > 0 ? calls[^1].Result : Observable.Empty<IPopupData>();

    public void Setup(SceneObject? firstLayer, SceneObject? secondLayer, SceneObject? thirdLayer) =>
        (layers[0], layers[1], layers[2]) = (firstLayer, secondLayer, thirdLayer);

    public SceneObject? GetLayer(PopupLayer layer) => layers[(int)layer];

    /// <summary>
    /// Returns the layer that a popup asks for, or else the highest one that exists. While a story plays, there is no third layer.
    /// </summary>
    SceneObject ParentFor(IPopupModel model) =>
        GetLayer(model.Layer) ?? layers.LastOrDefault(layer => layer is not null) ?? throw new InvalidOperationException("no popup layer");

    // Opening ------------------------------------------------------------------------------------------------------

    public async Task<Observable<IPopupData>> Show<T>(IPopupModel model, bool immediately, Action? openedCallBack)
        where T : PopupPresenterBase, new()
    {
        PopupCall call = opening = Take<T>(model);
        return await Open(
            call,
            () => call.Presenter.Show(call.Slot, ParentFor(model), immediately),
            openedCallBack,
            data => Hide(call.Slot, call.Presenter, data, dispose: true, immediately)
        );
    }

    public async Task<Observable<IPopupData>?> Show(int index, bool immediately)
    {
        if (cache[index] is not { } presenter)
            return null;
        PopupCall call = opening = new PopupCall(index, presenter);
        return await Open(
            call,
            () => presenter.Show(index, immediately),
            null,
            data => Hide(index, presenter, data, dispose: true, immediately)
        );
    }

    public async Task<Observable<IPopupData>> ShowBattle<T>(
        IPopupModel model,
        bool immediately,
        bool ignoreTimescale,
        int openType,
        Action? openedCallBack
    )
        where T : PopupPresenterBase, new()
    {
        PopupCall call = Take<T>(model);
        return await Open(
            call,
            () => call.Presenter.ShowBattle(call.Slot, ParentFor(model), immediately, ignoreTimescale, openType),
            openedCallBack,
            data => HideBattle(call.Slot, call.Presenter, data, dispose: true, immediately, ignoreTimescale)
        );
    }

    PopupCall Take<T>(IPopupModel model)
        where T : PopupPresenterBase, new()
    {
        int slot = Array.IndexOf(cache, null);
        if (slot < 0)
            throw new InvalidOperationException("over range popup cache");
        var presenter = new T();
        presenter.Construct(model);
        cache[slot] = presenter;
        return new PopupCall(slot, presenter);
    }

    /// <summary>Waits until the popup is open, and returns its future answer.</summary>
    async Task<Observable<IPopupData>> Open(
        PopupCall call,
        Func<Task<Observable<IPopupData>?>> show,
        Action? opened,
        Func<IPopupData, Task> hide
    )
    {
        calls.Add(call);
        Observable<IPopupData>? answers = null;
        try
        {
            answers = await show();
            if (answers is not null)
                opened?.Invoke();
        }
        catch (Exception error)
        {
            // Log the error and continue: the caller's screen stays blocked until the caller gets an answer.
            Task.FromException(error).Forget();
        }
        if (opening == call)
            opening = null;
        if (answers is null)
        {
            Release(call.Slot, call.Presenter);
            Answer(call, new ClosedPopupData(call.Slot));
        }
        else
        {
            First(answers, call.Slot).Subscribe(data => Finish(call, data, hide).Forget());
        }
        return call.Result;
    }

    async Task Finish(PopupCall call, IPopupData data, Func<IPopupData, Task> hide)
    {
        try
        {
            if (data is not ClosedPopupData && call.Presenter.Model.AutoHide)
                await hide(data);
        }
        finally
        {
            Answer(call, data);
        }
    }

    void Answer(PopupCall call, IPopupData data)
    {
        calls.Remove(call);
        call.Answer(data);
    }

    public Observable<IPopupData> Resubscribe(IPopupData data) => First(Find(data).Bind(data.Idx), data.Idx);

    static Observable<IPopupData> First(Observable<IPopupData> answers, int slot) =>
        answers.Take(1).DefaultIfEmpty().Select(data => data ?? new ClosedPopupData(slot));

    // Closing ------------------------------------------------------------------------------------------------------

    public async Task<IPopupData?> Hide(IPopupData? data, bool dispose, bool immediately)
    {
        if (data is not (null or ClosedPopupData))
            await Hide(data.Idx, Find(data), data, dispose, immediately);
        return data;
    }

    async Task Hide(int slot, PopupPresenterBase presenter, IPopupData data, bool dispose, bool immediately)
    {
        await presenter.Hide(data, immediately);
        if (!dispose)
            return;
        while (presenter.IsWait && cache[slot] == presenter)
            await Clock.NextFrame();
        Release(slot, presenter);
    }

    public async Task<IPopupData?> HideBattle(IPopupData? data, bool dispose, bool immediately, bool ignoreTimescale)
    {
        if (data is ClosedPopupData && dispose && ignoreTimescale)
            EndPause();
        else if (data is not (null or ClosedPopupData))
            await HideBattle(data.Idx, Find(data), data, dispose, immediately, ignoreTimescale);
        return data;
    }

    async Task HideBattle(int slot, PopupPresenterBase presenter, IPopupData data, bool dispose, bool immediately, bool ignoreTimescale)
    {
        await presenter.HideBattle(data, immediately, ignoreTimescale);
        if (!dispose)
            return;
        Release(slot, presenter);
        if (ignoreTimescale)
            EndPause();
    }

    static void EndPause()
    {
        if (GameManager.Existing is not { } game)
            return;
        game.IsPauseGame = false;
        game.Pause(false);
    }

    public async Task HideAll(bool immediately)
    {
        // Close only the popups that are open now. Popups that open meanwhile stay.
        var present = (PopupPresenterBase?[])cache.Clone();
        for (int slot = 0; slot < SlotCount; slot++)
        {
            if (present[slot] is not { } presenter || cache[slot] != presenter)
                continue;
            await presenter.Hide(new PopupData(slot, 0), immediately);
            Release(slot, presenter);
        }
    }

    public void Remove(int index)
    {
        if (cache[index] is { } presenter)
            Release(index, presenter);
    }

    public void RemoveAll()
    {
        for (int slot = 0; slot < SlotCount; slot++)
            Remove(slot);
    }

    public int SlotOf(IPopupModel model) => Array.FindIndex(cache, presenter => presenter?.Model == model);

    public PopupLayer TopLayer => cache.Max(presenter => presenter?.Model.Layer) ?? PopupLayer.First;

    public int GetPopupLength() => cache.Count(presenter => presenter is not null);

    PopupPresenterBase Find(IPopupData data) => cache[data.Idx] ?? throw new InvalidOperationException("popup cache not found");

    /// <summary>Removes a popup, unless its slot already holds another one.</summary>
    void Release(int slot, PopupPresenterBase presenter)
    {
        if (cache[slot] != presenter)
            return;
        cache[slot] = null;
        if (opening?.Presenter == presenter)
            opening = null;
        presenter.Dispose();
    }

    /// <summary>
    /// The answer for a popup that was removed without one. Hiding such a popup does nothing, because its slot may already hold another
    /// one.
    /// </summary>
    internal sealed class ClosedPopupData(int slot) : PopupData(slot, -1);
}
