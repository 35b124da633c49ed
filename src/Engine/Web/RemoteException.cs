namespace VEM.Engine;

/// <summary>Something could not be fetched from the content server.</summary>
public sealed class RemoteException(string message, WebRequest? request = null) : Exception(message)
{
    /// <summary>The request that failed; null if the answer itself was wrong.</summary>
    public WebRequest? Request { get; } = request;

    /// <summary>The web error text of the first failed fetch among an error and its causes.</summary>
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
