namespace VEM.Popup;

public class PopupDialogView : PopupViewBase
{
    [FromTemplate(Optional = true)]
    protected VEMTextLabel? title;

    [FromTemplate(Optional = true)]
    protected VEMTextLabel? body;

    [FromTemplate(Optional = true)]
    protected SceneObject? rect_Window;

    /// <summary>The window's height for each <see cref="PopupSimpleSize"/>.</summary>
    public float[] SizeList { get; set; } = [];

    public override async Task UpdateView(IModel model)
    {
        await base.UpdateView(model);
        if (model is not IPopupDialogModel dialog)
            return;
        // The first button closes the dialog and has no label.
        for (int i = 1; i < btns.Length; i++)
            SetLabel(btns[i], dialog, i - 1);
        title?.SetText(dialog.Title);
        body?.SetText(dialog.Body);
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
        if (rect_Window is not null)
            rect_Window.Place.Size = rect_Window.Place.Size with { Y = SizeList[(int)size] };
    }
}
