namespace VEM.Popup;

/// <summary>A popup that has been opened, with the answer for which the caller waits.</summary>
sealed class PopupCall(int slot, PopupPresenterBase presenter)
{
    // Keeps the answer for a caller who subscribes late.
    readonly ReplaySubject<IPopupData> result = new(1);

    public int Slot => slot;
    public PopupPresenterBase Presenter => presenter;
    public Observable<IPopupData> Result => result;

    public void Answer(IPopupData data)
    {
        result.OnNext(data);
        result.OnCompleted();
    }
}
