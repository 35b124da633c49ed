namespace VEM.Home;

/// <summary>The results of the questionnaire popup.</summary>
public enum PopupQuestionnaireButtons
{
    Close = 0,

    /// <summary>The answers can be sent: all required ones are given.</summary>
    Send = 1,
}

/// <summary>The questions, with the answers that the player has given so far.</summary>
public sealed class PopupQuestionnaireModel(PopupLayer layer, PopupButton[] buttons, bool autoHide) : PopupModel(layer, buttons, autoHide)
{
    /// <summary>The maximum number of unanswered questions that the message lists one by one.</summary>
    const int MostNamed = 4;

    readonly List<IPopupQuestionnaireListItemModel> contentList = [];

    /// <summary>The rows: all questions, then the button that sends the answers.</summary>
    public IReadOnlyList<IPopupQuestionnaireListItemModel> ContentList => contentList;

    public void InjectData(QuestionnaireDataEntity questionnaire)
    {
        foreach (QuestionnaireListEntity question in questionnaire.questionnaire_list)
        {
            if (RowFor((QuestionnaireContentType)question.questionnaire_answer_type) is not { } row)
                continue;
            row.InjectData(question);
            contentList.Add(row);
        }
        contentList.Add(new PopupQuestionnaireListItemModel_Btn());
    }

    /// <returns>Null for a type of question that this client doesn't know.</returns>
    static IPopupQuestionnaireListItemModel? RowFor(QuestionnaireContentType type) =>
        type switch
        {
            QuestionnaireContentType.RadioBtn => new PopupQuestionnaireListItemModel_CheckBox(),
            QuestionnaireContentType.Toggle => new PopupQuestionnaireListItemModel_Toggle(),
            QuestionnaireContentType.Text => new PopupQuestionnaireListItemModel_Input(),
            _ => null,
        };

    public void UpdateContent(CustomEventQuestionnaireData answer) => contentList.Find(row => row.Id == answer.Id)?.SetData(answer);

    IEnumerable<IPopupQuestionnaireListItemModel> Missing => contentList.Where(row => row.RequiredAnswerFlg && !row.IsAnswered);

    public bool IsRequiredAnswered() => !Missing.Any();

    /// <summary>Returns the message that names the required questions without an answer.</summary>
    public string GetRequiredText()
    {
        string[] numbers = [.. Missing.Select(row => $"「Q{row.QuestionnaireNo}」")];
        return $"{(numbers.Length > MostNamed ? "複数の入力項目" : string.Concat(numbers))}が未入力です。";
    }

    /// <summary>Returns all questions, even those without an answer.</summary>
    public IReadOnlyList<IPopupQuestionnaireListItemModel> GetSendData() =>
        [.. contentList.Where(row => row.ContentType != QuestionnaireContentType.Btn)];
}
