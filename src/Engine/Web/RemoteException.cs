namespace VEM.Engine;

/// <summary>A download from the content server has failed.</summary>
public sealed class RemoteException(string message, WebRequest? request = null) : Exception(message)
{
    /// <summary>The failed request; null if it succeeded but the answer was invalid.</summary>
    public WebRequest? Request { get; } = request;
}
