namespace VEM.Home;

/// <summary>A question with a text field. While the field isn't edited, its text is shown in an area that can be scrolled.</summary>
[FromTemplate]
public sealed class PopupQuestionnaireListItemView_Input : PopupQuestionnaireListItemViewBase
{
    TextField input = null!;
    VEMTextLabel limitText = null!;
    ScrollArea inputScroll = null!;
    VEMTextLabel scrollText = null!;

    bool isEditing;

    public override void Initialize(IPopupQuestionnaireListItemModel model)
    {
        input.MaxLength = ((PopupQuestionnaireListItemModel_Input)model).LimitTextCount;
        limitText.Object.SetActive(input.MaxLength > 0);
        ShowCount();
        base.Initialize(model);
        input.OnChange.Subscribe(Clean);
        input.OnEndEdit.Subscribe(text =>
            Tell(new CustomEventQuestionnaireData(QuestionnaireContentType.Text, model.Id) { Comment = text })
        );
    }

    void Clean(string text)
    {
        input.Text = InputFieldUtiltiy.ChangeInputValue(text);
        ShowCount();
    }

    void ShowCount() => limitText.SetText($"{input.Text.Length}/{input.MaxLength} 文字");

    protected override void Update()
    {
        if (input.HasFocus == isEditing)
            return;
        isEditing = input.HasFocus;
        input.Label.Object.SetActive(isEditing);
        inputScroll.Object.SetActive(!isEditing);
        scrollText.SetText(input.Text);
        float height = Math.Max(scrollText.GetPreferredHeight(), inputScroll.Place.Size.Y);
        scrollText.Place.Size = scrollText.Place.Size with { Y = height };
        inputScroll.Content.Place.Size = inputScroll.Content.Place.Size with { Y = height };
        // If the text fits, disable its area, so that dragging it scrolls the whole questionnaire.
        inputScroll.Enabled = height > inputScroll.Place.Size.Y;
        inputScroll.VerticalPosition = 1;
    }
}
