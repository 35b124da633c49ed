namespace VEM.Title;

public sealed class PopupDataLinkPassSettingView : PopupViewBase
{
    /// <summary>The password, and the same once more.</summary>
    [FromTemplate]
    TextField[] inputFields = [];

    /// <summary>Unlike the other buttons it does not end the popup.</summary>
    [FromTemplate]
    ButtonWrapper CheckButton = null!;

    public Observable<Unit> OnClickBtn => CheckButton.OnClick.TakeUntil(Gone);
    public IEnumerable<string> Passwords => inputFields.Select(input => input.Text);
}
