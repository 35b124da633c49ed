namespace VEM.Popup;

/// <summary>One setting on a tab. It shows a value and reports the player's changes.</summary>
public abstract class PopupConfigRow : Component
{
    readonly Subject<int> onChange = new();

    [FromTemplate(Optional = true)]
    ButtonWrapper? HelpButton;

    public Observable<Unit> OnClickHelp => HelpButton?.OnClick ?? Observable.Never<Unit>();

    /// <summary>The new value, when the player has changed it.</summary>
    public Observable<int> OnChange => onChange;

    /// <summary>Shows a value without raising an event.</summary>
    public abstract void SetStartValue(int value);

    protected void TellChange(int value) => onChange.OnNext(value);

    protected override void OnDestroy() => onChange.OnCompleted();
}
