namespace VEM.Home;

/// <summary>What the player has done with a row of a questionnaire.</summary>
/// <param name="id">The question; 0 for the button that sends.</param>
public sealed class CustomEventQuestionnaireData(QuestionnaireContentType contentType, int id)
{
    public QuestionnaireContentType ContentType => contentType;
    public int Id => id;

    /// <summary>The place of the one choice.</summary>
    public int Select { get; init; }

    /// <summary>1 for each choice that is ticked, 0 for the others.</summary>
    public IReadOnlyList<int> CheckList { get; init; } = [];
    public string Comment { get; init; } = "";
}
