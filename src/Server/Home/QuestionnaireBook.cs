namespace VEM.Server;

/// <summary>A player's answers, by questionnaire.</summary>
[Document("questionnaires")]
public sealed class QuestionnaireBook
{
    /// <param name="Choices">The numbers of the choices, from 1.</param>
    public sealed record Answer(int[] Choices, string Text);

    public Dictionary<int, Answer[]> Answers { get; set; } = [];
}
