namespace VEM.Profile;

/// <summary>
/// A text that the player edits. It is updated when the player leaves the field. A blank or an unchanged text can't be confirmed.
/// </summary>
public abstract class PopupTextEntryModel(string before, int limit) : PopupFormModel
{
    readonly string before = before;

    public int LimitTextCount => limit;

    public string Text
    {
        get;
        set => field = Mold(value);
    } = before;

    /// <summary>
    /// Returns whether the player can confirm this text. The text is checked in the form that it gets when the player leaves the field.
    /// </summary>
    public bool Accepts(string typed) => Mold(typed) is var text && !string.IsNullOrWhiteSpace(text) && text != before;

    protected virtual string Mold(string typed) => typed[..Math.Min(typed.Length, limit)];
}

public sealed class PopupProfileUserNameChangeModel(string userName) : PopupTextEntryModel(userName, limit: 12);

public sealed class PopupFriendSeachModel() : PopupTextEntryModel("", limit: 12);

public sealed class PopupProfileCommentChangeModel(string comment)
    : PopupTextEntryModel(ProfileUtility.CommentMolding(comment), ProfileUtility.OneLineLimitTextCount * ProfileUtility.MaxLineCount)
{
    protected override string Mold(string typed) => ProfileUtility.CommentMolding(typed);
}

[FromTemplate]
public sealed class PopupTextEntryView : PopupViewBase
{
    TextField input = null!;

    [FromTemplate(Optional = true)]
    VEMTextLabel? countText;

    /// <summary>
    /// Raised when the text changes, with the content of the field. It can differ from what was typed, because the field may have a filter.
    /// </summary>
    public Observable<string> OnEdit => input.OnChange.Select(_ => input.Text);
    public Observable<string> OnEndEdit => input.OnEndEdit;
    public Observable<string> OnSubmit => input.OnSubmit;

    public void Focus() => input.Focus();

    public void Show(PopupTextEntryModel model, string text)
    {
        int breaks = text.Count(sign => sign == '\n');
        // Stop the input when the field is full. If the text were cut afterwards, it would lose its end instead of the new characters.
        input.MaxLength = model.LimitTextCount + breaks;
        input.Text = text;
        countText?.SetText($"{text.Length - breaks}/{model.LimitTextCount} 文字");
        btns[DialogButton.Yes].UpdateInteractable(model.Accepts(text));
    }
}

/// <summary>
/// The base of popups that ask for a text. Forbidden characters are removed during the input. When the player leaves the field, the text
/// gets the form in which others see it.
/// </summary>
public abstract class PopupTextEntryPresenter(string layout) : PopupPresenterBase<PopupTextEntryModel, PopupTextEntryView>(layout)
{
    protected override Task Setup(PopupTextEntryModel model, PopupTextEntryView view)
    {
        Bind(view.OnEdit, text => view.Show(model, InputFieldUtiltiy.ChangeInputValue(text)));
        Bind(view.OnEndEdit, text =>
        {
            model.Text = text;
            view.Show(model, model.Text);
        });
        On(view.OnSubmit.Where(model.Accepts), () => Answer(DialogButton.Yes), Se.Decide);
        view.Show(model, model.Text);
        view.Focus();
        return Task.CompletedTask;
    }
}

public sealed class PopupProfileUserNameChangePresenter()
    : PopupTextEntryPresenter("Assets/Prefabs/Popup/Profile/PopupProfileUserNameChangeView.prefab");

public sealed class PopupProfileCommentChangePresenter()
    : PopupTextEntryPresenter("Assets/Prefabs/Popup/Profile/PopupProfileCommentChangeView.prefab");

public sealed class PopupFriendSeachPresenter() : PopupTextEntryPresenter("Assets/Prefabs/Popup/Friend/PopupSearchFriendView.prefab");
