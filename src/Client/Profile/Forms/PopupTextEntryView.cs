namespace VEM.Profile;

public sealed class PopupTextEntryView : PopupViewBase
{
    [FromTemplate]
    TextField input = null!;

    [FromTemplate(Optional = true)]
    VEMTextLabel? countText;

    /// <summary>What the field holds now: a filter of its own may have changed what was typed.</summary>
    public Observable<string> OnEdit => input.OnChange.Select(_ => input.Text);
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
