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
    public Observable<string> OnSubmit => input.OnSubmit;

    public void Focus() => input.Focus();

    public void Show(PopupTextEntryModel model, string text)
    {
        int breaks = text.Count(sign => sign == '\n');
        // A full field takes nothing more: cut afterwards, the text would lose its end.
        input.MaxLength = model.LimitTextCount + breaks;
        input.Text = text;
        countText?.SetText($"{text.Length - breaks}/{model.LimitTextCount} 文字");
        btns[DialogButton.Yes].UpdateInteractable(model.Accepts(text));
    }
}
