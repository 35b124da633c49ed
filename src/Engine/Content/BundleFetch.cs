namespace VEM.Engine;

/// <summary>A bundle's file on its way into the cache.</summary>
public sealed class BundleFetch
{
    /// <summary>The place of the whole and checked file; it fails with a <see cref="RemoteException"/>.</summary>
    public Task<string> File { get; internal set; } = null!;

    /// <summary>Bytes that are there so far.</summary>
    public long Received => Request?.Received ?? 0;

    internal WebRequest? Request { get; set; }
}
