namespace VEM.Home;

public interface IPopupQuestionnaireListItemModel
{
    string QuestionnaireText { get; }
    int Id { get; }

    /// <summary>The number of the question, as the player sees it.</summary>
    int QuestionnaireNo { get; }
    bool RequiredAnswerFlg { get; }
    bool IsAnswered { get; }

    /// <summary>The ids of the chosen answers.</summary>
    IReadOnlyList<long> IdList { get; }

    /// <summary>The text that the player has written.</summary>
    string Comment { get; }
    QuestionnaireContentType ContentType { get; }
    void InjectData(QuestionnaireListEntity question);
    void SetData(CustomEventQuestionnaireData answer);
}

/// <summary>A question with the player's answer.</summary>
public abstract class PopupQuestionnaireListItemModel(QuestionnaireContentType contentType) : IPopupQuestionnaireListItemModel
{
    public string QuestionnaireText { get; private set; } = "";
    public int Id { get; private set; }
    public int QuestionnaireNo { get; private set; }
    public bool RequiredAnswerFlg { get; private set; }
    public bool IsAnswered => IdList.Count > 0 || Comment.Length > 0;
    public IReadOnlyList<long> IdList { get; protected set; } = [];
    public string Comment { get; protected set; } = "";
    public QuestionnaireContentType ContentType => contentType;

    public virtual void InjectData(QuestionnaireListEntity question)
    {
        QuestionnaireNo = question.questionnaire_no;
        QuestionnaireText = question.question_text;
        Id = question.questionnaire_id;
        RequiredAnswerFlg = question.required_answer_flg.IsSet();
    }

    public abstract void SetData(CustomEventQuestionnaireData answer);
}
