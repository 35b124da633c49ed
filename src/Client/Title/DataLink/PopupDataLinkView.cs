namespace VEM.Title;

public sealed class PopupDataLinkView : PopupViewBase
{
    /// <summary>The player id and the password.</summary>
    [FromTemplate]
    TextField[] inputFields = [];

    /// <summary>Unlike the other buttons it does not end the popup.</summary>
    [FromTemplate]
    ButtonWrapper LinkButton = null!;

    public Observable<Unit> OnClickBtn => LinkButton.OnClick.TakeUntil(Gone);
    public string PlayerId => inputFields[0].Text;
    public string Password => inputFields[1].Text;
}
