namespace VEM.Home;

/// <summary>The kinds of rows of a questionnaire. The server has the same numbers for its questions.</summary>
public enum QuestionnaireContentType
{
    /// <summary>Sends the answers.</summary>
    Btn = 0,

    /// <summary>One choice.</summary>
    RadioBtn = 1,

    /// <summary>Any number of choices.</summary>
    Toggle = 2,

    /// <summary>Free text.</summary>
    Text = 3,
}
