namespace VEM.Engine;

/// <summary>The download of a bundle into the cache.</summary>
public sealed class BundleFetch
{
    /// <summary>Completes with the path of the verified file, or fails with a <see cref="RemoteException"/>.</summary>
    public Task<string> File { get; internal set; } = null!;

    /// <summary>The bytes downloaded so far.</summary>
    public long Received => Request?.Received ?? 0;

    internal WebRequest? Request { get; set; }
}
