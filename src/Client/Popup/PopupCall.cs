namespace VEM.Popup;

/// <summary>One opening of a popup, with the answer for which its caller waits.</summary>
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
