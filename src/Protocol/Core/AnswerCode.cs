namespace VEM.Network.Domain;

/// <summary>The envelope's <c>code</c>.</summary>
public static class AnswerCode
{
    public const int Success = 1000;

    /// <summary>The client returns to the title.</summary>
    public const int BackToTitle = 2002;

    /// <summary>The client shows an error and restarts.</summary>
    public const int Refused = 5000;

    /// <summary>The client shows a notice and goes on.</summary>
    public const int Notice = 6003;
}

/// <summary>The envelope's <c>error_msg</c>.</summary>
public static class RefusalText
{
    /// <summary>
    /// A part of every refusal to enter a stage because its event has ended. The client recognises these refusals by it, because they have
    /// the same code as other notices.
    /// </summary>
    public const string Ended = "終了しました";
}

/// <summary>The headers of requests and answers that contain the player's tokens.</summary>
public static class TokenHeader
{
    public const string Access = "X-Access-Token";
    public const string Game = "X-Game-Token";
}
