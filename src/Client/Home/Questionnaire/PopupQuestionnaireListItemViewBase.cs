namespace VEM.Home;

/// <summary>The base of a questionnaire's rows. The label of the question grows with its text.</summary>
public abstract class PopupQuestionnaireListItemViewBase : Component
{
    readonly Subject<CustomEventQuestionnaireData> onEvent = new();

    [FromTemplate(Optional = true)]
    VEMTextLabel? QuestionnaireText;

    [FromTemplate(Optional = true)]
    VEMTextLabel? QuestionnaireNo;

    [FromTemplate(Optional = true)]
    SceneObject? requiredMark;

    /// <summary>Raised when the player changes the answer, or taps the button of the row.</summary>
    public Observable<CustomEventQuestionnaireData> OnEvent => onEvent;

    public virtual void Initialize(IPopupQuestionnaireListItemModel model)
    {
        QuestionnaireNo?.SetText($"Q{model.QuestionnaireNo}");
        requiredMark?.SetActive(model.RequiredAnswerFlg);
        if (QuestionnaireText is null)
            return;
        QuestionnaireText.SetText(model.QuestionnaireText);
        Vector2 size = QuestionnaireText.Place.Size;
        QuestionnaireText.Place.Size = size with { Y = Math.Max(size.Y, QuestionnaireText.GetPreferredHeight()) };
    }

    protected void Tell(CustomEventQuestionnaireData data) => onEvent.OnNext(data);
}
