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
