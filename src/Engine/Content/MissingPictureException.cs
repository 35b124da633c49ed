namespace VEM.Engine;

/// <summary>A picture or figure doesn't exist. The game continues without it, and the error is logged or makes a test fail.</summary>
public sealed class MissingPictureException(string message) : Exception(message)
{
    /// <param name="askedBy">Where it is used, such as a template's file and line.</param>
    public static void Report(string path, string? askedBy = null)
    {
        if (GameLoop.IsRunning)
            GameLoop.Current.Report(new MissingPictureException($"There is no picture {path}{(askedBy is null ? "" : $" ({askedBy})")}."));
    }
}
