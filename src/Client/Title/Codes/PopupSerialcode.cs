namespace VEM.Title;

public sealed class PopupSerialcodeView : PopupViewBase
{
    [FromTemplate]
    TextField input = null!;

    /// <summary>Unlike the other buttons it does not end the popup.</summary>
    [FromTemplate]
    ButtonWrapper button = null!;

    /// <summary>How long a code is; other texts can't be sent.</summary>
    public int textCount { get; set; } = 14;

    public Observable<Unit> OnClickBtn => button.OnClick.TakeUntil(Gone);
    public string Serialcode => input.Text;

    public override void Initialize(IPopupData popupData, int[] buttonIds, string[]? buttonSeNames)
    {
        base.Initialize(popupData, buttonIds, buttonSeNames);
        button.UpdateInteractable(false);
        // What the field holds now: it has taken the hyphens out of a pasted code.
        input.OnChange.Subscribe(_ => button.UpdateInteractable(Serialcode.Length == textCount));
    }
}
