namespace VEM.Profile;

public sealed class PopupTextEntryView : PopupViewBase
{
    [FromTemplate]
    TextField input = null!;

    [FromTemplate(Optional = true)]
    VEMTextLabel? countText;

    public Observable<string> OnEdit => input.OnChange;
    public Observable<string> OnEndEdit => input.OnEndEdit;

    public void Show(PopupTextEntryModel model)
    {
        ShowTyped(model.Text, model.LimitTextCount);
        btns[DialogButton.Yes].UpdateInteractable(model.CanDecide);
    }

    public void ShowTyped(string text, int limit)
    {
        input.Text = text;
        countText?.SetText($"{text.Count(sign => sign != '\n')}/{limit} 文字");
    }
}
