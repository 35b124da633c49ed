namespace VEM.Engine;

/// <summary>A request for a bundle.</summary>
public sealed class BundleRequest(BundleLocation location, string address, bool isDownloadOnly)
{
    public BundleLocation Location { get; } = location;

    /// <summary>The address of the bundle.</summary>
    public string Address { get; } = address;

    /// <summary>Whether the bundle only has to be in the cache, and is not opened.</summary>
    public bool IsDownloadOnly { get; } = isDownloadOnly;

    /// <summary>Returns the progress of the download while it runs. The provider sets it.</summary>
    public Func<DownloadStatus>? Progress { get; set; }
}
