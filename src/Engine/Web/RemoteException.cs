namespace VEM.Engine;

/// <summary>A download from the content server has failed.</summary>
public sealed class RemoteException(string message, WebRequest? request = null) : Exception(message)
{
    /// <summary>The failed request; null if it succeeded but the answer was invalid.</summary>
    public WebRequest? Request { get; } = request;

    /// <summary>The web error of the first failed download among an error and its causes.</summary>
    public static string? WebError(Exception? error)
    {
        for (; error is not null; error = error.InnerException)
        {
            if (error is RemoteException { Request.Error: { } text })
                return text;
        }
        return null;
    }
}
