namespace VEM.Home;

/// <summary>The kinds of rows of a questionnaire. The server has the same numbers for its questions.</summary>
public enum QuestionnaireContentType
{
    /// <summary>The button that sends the answers.</summary>
    Btn = 0,

    /// <summary>A question for which the player chooses one answer.</summary>
    RadioBtn = 1,

    /// <summary>A question for which the player can choose several answers.</summary>
    Toggle = 2,

    /// <summary>A question with a text field.</summary>
    Text = 3,
}
