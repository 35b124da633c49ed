using System.Globalization;
using System.Numerics;
using R3;

namespace VEM.Engine;

/// <summary>A text field with one or more lines.</summary>
public class TextField : Component, IPointerClick, ITextReceiver
{
    const string DraftColor = "#d0701a";
    const float DoubleClickSeconds = 0.4f;

    /// <summary>How far the mark of a selected text extends beyond the letters on each side.</summary>
    static readonly Vector2 selectionRim = new(4, 8);

    readonly Subject<string> onChange = new();
    readonly Subject<string> onEndEdit = new();
    readonly Subject<string> onSubmit = new();
    string text = "";
    string draft = "";
    int caret;

    /// <summary>Whether the whole text is selected, so that typing replaces it.</summary>
    bool isSelected;
    double clickedAt = double.NegativeInfinity;

    [FromTemplate]
    public Label Label { get; set; } = null!;

    /// <summary>Shown while the field is empty.</summary>
    [FromTemplate(Optional = true)]
    public SceneObject? Hint { get; set; }

    /// <summary>Shown behind the text while all of it is selected. It gets its place and its size from the letters.</summary>
    [FromTemplate(Optional = true)]
    public SceneObject? Selection { get; set; }

    public int MaxLength { get; set; }
    public bool MultiLine { get; set; }
    public bool Password { get; set; }
    public bool Interactable { get; set; } = true;
    public Observable<string> OnChange => onChange;
    public Observable<string> OnEndEdit => onEndEdit;

    /// <summary>Emits the text when Enter is pressed in a field that shows one line.</summary>
    public Observable<string> OnSubmit => onSubmit;
    public bool HasFocus => GameLoop.Current.Input.TextTarget == this;
    public bool IsComposing => draft.Length > 0;

    /// <summary>Whether the field shows a single line. A label that wraps shows the text of one line in several.</summary>
    bool IsOneLine => !MultiLine && !Label.Wrap;

    public string Text
    {
        get => text;
        set
        {
            string wanted = MaxLength > 0 ? Cut(value, MaxLength) : value;
            bool changed = wanted != text;
            text = wanted;
            caret = Math.Min(caret, text.Length);
            Show();
            if (changed)
                onChange.OnNext(text);
        }
    }

    /// <summary>Never cuts between the two halves of a surrogate pair.</summary>
    static string Cut(string value, int length) =>
        value.Length <= length ? value
        : length > 0 && char.IsHighSurrogate(value[length - 1]) ? value[..(length - 1)]
        : value[..length];

    public void OnPointerClick(PointerEvent pointer)
    {
        if (!Interactable)
            return;
        bool isSecondClick = HasFocus && Clock.RealNow - clickedAt < DoubleClickSeconds;
        clickedAt = Clock.RealNow;
        TakeFocus();
        (isSelected, caret) = (isSecondClick && text.Length > 0, isSecondClick ? text.Length : CaretAt(pointer.Position));
        Show();
    }

    /// <summary>Gives the field the focus and selects its whole text, so that typing replaces it.</summary>
    public void Focus()
    {
        TakeFocus();
        Key(EditKey.All);
    }

    void TakeFocus()
    {
        if (!HasFocus)
            GameLoop.Current.Input.TextTarget?.LoseFocus();
        GameLoop.Current.Input.TextTarget = this;
    }

    int CaretAt(Vector2 point)
    {
        if (!IsOneLine || Label.Align != TextAlign.Left)
            return text.Length;
        string shown = Masked(text);
        float shrunk = Math.Min(1, Label.Place.Size.X / Math.Max(1, Label.WidthOf(shown)));
        float x = (Label.Place.ToLocal(point).X - Label.Place.Rect.Left) / shrunk;
        return Enumerable
            .Range(0, shown.Length + 1)
            .Where(at => at == 0 || !char.IsHighSurrogate(text[at - 1]))
            .MinBy(at => MathF.Abs(Label.WidthOf(shown[..at]) - x));
    }

    public void Compose(string draft)
    {
        this.draft = draft;
        Show();
    }

    public void Type(string typed)
    {
        draft = "";
        typed = AsTyped(typed);
        // A picture in the clipboard, for example, must not replace the selected text.
        if (typed.Length == 0)
        {
            Show();
            return;
        }
        Replace();
        // A full field accepts no more text. It never loses text at its end.
        if (MaxLength > 0)
            typed = Cut(typed, Math.Max(0, MaxLength - text.Length));
        int behind = text.Length - caret;
        Text = text.Insert(caret, typed);
        // Handlers of the change may have removed characters.
        caret = Math.Max(0, text.Length - behind);
        Show();
    }

    /// <summary>Pasted text can contain tabs, and the line breaks of another system.</summary>
    string AsTyped(string pasted) =>
        string.Concat(pasted.ReplaceLineEndings("\n").Where(sign => sign == '\n' ? MultiLine : !IsUnseen(sign)));

    /// <summary>
    /// Returns whether a character can't be displayed: control characters, the joiners of emoji, and marks for the direction of text.
    /// </summary>
    static bool IsUnseen(char sign) => char.GetUnicodeCategory(sign) is UnicodeCategory.Control or UnicodeCategory.Format;

    /// <summary>Deletes the text if it is selected.</summary>
    /// <returns>Whether it was selected.</returns>
    bool Replace()
    {
        if (!isSelected)
            return false;
        (isSelected, caret) = (false, 0);
        Text = "";
        return true;
    }

    public void Key(EditKey key)
    {
        if ((key is EditKey.Backspace or EditKey.Delete) && Replace())
            return;
        isSelected = key == EditKey.All && text.Length > 0;
        switch (key)
        {
            case EditKey.All:
                caret = text.Length;
                break;
            case EditKey.Enter when MultiLine:
                Type("\n");
                break;
            case EditKey.Enter when IsOneLine:
                LoseFocus();
                onSubmit.OnNext(text);
                break;
            case EditKey.Backspace when caret > 0:
                int start = caret - Step(caret - 1, -1);
                string left = text.Remove(start, caret - start);
                caret = start;
                Text = left;
                break;
            case EditKey.Delete when caret < text.Length:
                Text = text.Remove(caret, Step(caret, 1));
                break;
            case EditKey.Left when caret > 0:
                caret -= Step(caret - 1, -1);
                break;
            case EditKey.Right when caret < text.Length:
                caret += Step(caret, 1);
                break;
            case EditKey.Home:
                caret = 0;
                break;
            case EditKey.End:
                caret = text.Length;
                break;
            case EditKey.Next:
                LeadOn(1);
                break;
            case EditKey.Previous:
                LeadOn(-1);
                break;
        }
        Show();
    }

    /// <summary>Gives the focus to a neighbour among the fields that can be touched. After the last one comes the first.</summary>
    void LeadOn(int way)
    {
        TextField[] fields =
        [
            .. GameLoop
                .Current.Stage.Root.GetAllInChildren<TextField>(activeOnly: true)
                .Where(field => field == this || field.CanBeTouched),
        ];
        if (fields.Length == 1)
            return;
        LoseFocus();
        fields[(Array.IndexOf(fields, this) + way + fields.Length) % fields.Length].Focus();
    }

    bool CanBeTouched =>
        Interactable
        && HitTest.Find(GameLoop.Current.Stage, Place.ToWorld(Place.Rect.Center)) is { } hit
        && (hit == Object || hit.IsBelow(Object));

    /// <summary>The number of chars of the character beside the caret.</summary>
    int Step(int at, int way) =>
        way > 0
            ? char.IsHighSurrogate(text[at]) && at + 1 < text.Length
                ? 2
                : 1
            : char.IsLowSurrogate(text[at]) && at > 0
                ? 2
                : 1;

    public void LoseFocus()
    {
        if (!HasFocus)
            return;
        // Text that is visible in the field isn't lost by a tap beside it.
        if (IsComposing)
            Type(draft);
        GameLoop.Current.Input.TextTarget = null;
        isSelected = false;
        Show();
        onEndEdit.OnNext(text);
    }

    void Show()
    {
        if (!IsRunning)
            return;
        // What is composed will replace a selected text, so it already stands alone.
        bool isMarked = isSelected && !IsComposing;
        string shown = isSelected && IsComposing ? "" : Masked(text);
        int at = Math.Min(caret, shown.Length);
        Label.Rich = IsComposing;
        if (IsComposing)
            Label.Text =
                $"{RichText.Literal(shown[..at])}<color={DraftColor}>{RichText.Literal(Masked(draft))}</color>|{RichText.Literal(shown[at..])}";
        else
            Label.Text = HasFocus && !isSelected ? shown.Insert(at, "|") : shown;
        Selection?.SetActive(isMarked);
        if (isMarked && Selection is { } marked)
        {
            Box letters = Label.Letters;
            marked.Place.Size = letters.Size + 2 * selectionRim;
            marked.Place.LocalPosition = Label.Place.LocalPosition + new Vector3(letters.Center, 0);
        }
        Hint?.SetActive(text.Length == 0 && !IsComposing);
    }

    string Masked(string value) => Password ? new string('●', value.Length) : value;

    protected internal override void OnEnable() => Show();

    protected internal override void OnDisable() => LoseFocus();
}
