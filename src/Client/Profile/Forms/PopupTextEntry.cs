namespace VEM.Profile;

/// <summary>A text as it stood when the player last left the field. A blank or an unchanged one can't be confirmed.</summary>
public abstract class PopupTextEntryModel(string before, int limit) : PopupFormModel
{
    readonly string before = before;

    public int LimitTextCount => limit;

    public string Text
    {
        get;
        set => field = Mold(value);
    } = before;

    /// <summary>Whether a text could be confirmed as it will stand once the player leaves the field.</summary>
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

/// <summary>Asks for a text: it is cleaned while it is typed, and laid out as others will see it when the player leaves the field.</summary>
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
