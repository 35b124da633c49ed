namespace VEM.Home;

/// <summary>The player's input in one row of a questionnaire.</summary>
/// <param name="id">The question's id; 0 for the button that sends the answers.</param>
public sealed class CustomEventQuestionnaireData(QuestionnaireContentType contentType, int id)
{
    public QuestionnaireContentType ContentType => contentType;
    public int Id => id;

    /// <summary>The index of the chosen answer, if the question allows only one.</summary>
    public int Select { get; init; }

    /// <summary>For each possible answer 1 if it is ticked, or else 0.</summary>
    public IReadOnlyList<int> CheckList { get; init; } = [];
    public string Comment { get; init; } = "";
}
