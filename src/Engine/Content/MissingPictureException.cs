namespace VEM.Engine;

/// <summary>A picture or figure was asked for that does not exist. The game goes on without it; the log, or a test, hears of it.</summary>
public sealed class MissingPictureException(string message) : Exception(message)
{
    /// <param name="askedBy">Such as a template's file and line.</param>
    public static void Report(string path, string? askedBy = null)
    {
        if (GameLoop.IsRunning)
            GameLoop.Current.Report(new MissingPictureException($"There is no picture {path}{(askedBy is null ? "" : $" ({askedBy})")}."));
    }
}
