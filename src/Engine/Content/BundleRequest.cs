namespace VEM.Engine;

/// <summary>The catalogue's wish for one bundle.</summary>
public sealed class BundleRequest(BundleLocation location, string address, bool isDownloadOnly)
{
    public BundleLocation Location { get; } = location;

    /// <summary>Where the bundle is fetched from.</summary>
    public string Address { get; } = address;

    /// <summary>Whether the bundle is only to be in the cache and not opened.</summary>
    public bool IsDownloadOnly { get; } = isDownloadOnly;

    /// <summary>Set by the provider: tells how far the download is, while it runs.</summary>
    public Func<DownloadStatus>? Progress { get; set; }
}
