namespace VEM.Home;

/// <summary>What the questionnaire answers.</summary>
public enum PopupQuestionnaireButtons
{
    Close = 0,

    /// <summary>Everything that must be answered is.</summary>
    Send = 1,
}

/// <summary>The questions, and the player's answers as they stand.</summary>
public sealed class PopupQuestionnaireModel(PopupLayer layer, PopupButton[] buttons, bool autoHide) : PopupModel(layer, buttons, autoHide)
{
    /// <summary>How many questions are named that still need an answer.</summary>
    const int MostNamed = 4;

    readonly List<IPopupQuestionnaireListItemModel> contentList = [];

    /// <summary>The rows: all questions, then the button that sends.</summary>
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

    /// <returns>Null for a kind of question that this client doesn't know.</returns>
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

    /// <summary>Says which questions still need an answer.</summary>
    public string GetRequiredText()
    {
        string[] numbers = [.. Missing.Select(row => $"「Q{row.QuestionnaireNo}」")];
        return $"{(numbers.Length > MostNamed ? "複数の入力項目" : string.Concat(numbers))}が未入力です。";
    }

    /// <summary>All questions, answered or not.</summary>
    public IReadOnlyList<IPopupQuestionnaireListItemModel> GetSendData() =>
        [.. contentList.Where(row => row.ContentType != QuestionnaireContentType.Btn)];
}
