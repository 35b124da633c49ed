using System.Text.RegularExpressions;

namespace VEM.Popup;

public partial class PopupDialogView : PopupViewBase
{
    [FromTemplate(Optional = true)]
    protected VEMTextLabel? title;

    [FromTemplate(Optional = true)]
    protected VEMTextLabel? body;

    /// <summary>The margin above and below a long text.</summary>
    const float Air = 12;

    Vector2 smallest;

    /// <summary>A notice asks nothing: it has only a cross and one more button.</summary>
    protected override bool IsOnlyToRead => IsShownOnce && btns.Count(button => button.Object.ActiveSelf) <= 2;

    /// <summary>The window's height for each <see cref="PopupSimpleSize"/>.</summary>
    public float[] SizeList { get; set; } = [];

    /// <summary>The largest size to which the window may grow for its text. If it is null, the window keeps its size.</summary>
    public Vector2? MaxSize { get; set; }

    protected override void Awake()
    {
        base.Awake();
        smallest = window.Place.Size;
    }

    public override async Task UpdateView(IModel model)
    {
        await base.UpdateView(model);
        if (model is not IPopupDialogModel dialog)
            return;
        // Skip the first button, which closes the dialog and has no label.
        for (int i = 1; i < btns.Length; i++)
            SetLabel(btns[i], dialog, i - 1);
        if (dialog is PopupDialogModel { AdvisesNo: true })
            SwapLooks(btns[1].Object, btns[2].Object);
        title?.SetText(dialog.Title);
        // Without a title, hide the plate behind it too.
        title?.Object.Parent?.SetActive(dialog.Title is not "");
        body?.SetText(ForBalloon(dialog.Body));
        if (body is not null && MaxSize is { } largest)
            FitWindow(body, largest);
    }

    /// <summary>Returns the text with at most one empty line between its parts, and no line break at its end.</summary>
    static string ForBalloon(string text) => LastBreak().Replace(EmptyLines().Replace(text, "\n\n"), "");

    [GeneratedRegex(@"\r?\n(?: *\r?\n)+")]
    private static partial Regex EmptyLines();

    [GeneratedRegex(@"(?:\r?\n)+(?=(?:</align>)?$)")]
    private static partial Regex LastBreak();

    /// <summary>
    /// Widens the window until the text's own lines fit, and then makes it as high as the text. It stays within the limits.
    /// </summary>
    void FitWindow(VEMTextLabel text, Vector2 largest)
    {
        Vector2 frame = window.Place.Size - text.Place.Size;
        text.Wrap = false;
        float width = Math.Clamp(text.GetPreferredWidth() + frame.X, smallest.X, largest.X);
        window.Place.Size = window.Place.Size with { X = width };
        text.Wrap = true;
        float height = Math.Clamp(text.GetPreferredHeight() + frame.Y + 2 * Air, smallest.Y, largest.Y);
        window.Place.Size = new Vector2(width, height);
    }

    static void SwapLooks(SceneObject one, SceneObject other)
    {
        (Image plate, Image otherPlate) = (one.Get<Image>()!, other.Get<Image>()!);
        (Label text, Label otherText) = (one.GetInChildren<Label>()!, other.GetInChildren<Label>()!);
        (plate.Sprite, otherPlate.Sprite, text.Color, otherText.Color) = (otherPlate.Sprite, plate.Sprite, otherText.Color, text.Color);
    }

    static void SetLabel(ButtonWrapper button, IPopupDialogModel dialog, int position)
    {
        button.Object.SetActive(position < (dialog.ButtonTextsStr?.Length ?? dialog.ButtonTexts?.Length ?? 0));
        if (!button.Object.ActiveSelf)
            return;
        if (dialog.ButtonTextsStr is { } texts)
            button.UpdateText(texts[position]);
        else
            button.UpdateText(dialog.ButtonTexts![position]);
    }

    public void UpdateWindowSize(PopupSimpleSize size)
    {
        if (SizeList.Length > 0)
            window.Place.Size = window.Place.Size with { Y = SizeList[(int)size] };
    }
}
