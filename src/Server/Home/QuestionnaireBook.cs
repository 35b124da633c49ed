namespace VEM.Server;

/// <summary>What a player has answered, questionnaire by questionnaire.</summary>
[Document("questionnaires")]
public sealed class QuestionnaireBook
{
    /// <param name="Choices">Counted from 1.</param>
    public sealed record Answer(int[] Choices, string Text);

    public Dictionary<int, Answer[]> Answers { get; set; } = [];
}
