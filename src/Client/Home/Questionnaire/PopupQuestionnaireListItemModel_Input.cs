namespace VEM.Home;

/// <summary>A question that the player answers with a text.</summary>
public sealed class PopupQuestionnaireListItemModel_Input() : PopupQuestionnaireListItemModel(QuestionnaireContentType.Text)
{
    /// <summary>The maximum number of characters; 0 for no limit.</summary>
    public int LimitTextCount { get; private set; }

    public override void InjectData(QuestionnaireListEntity question)
    {
        base.InjectData(question);
        LimitTextCount = question.limit_word_count;
    }

    public override void SetData(CustomEventQuestionnaireData answer) => Comment = answer.Comment;
}
