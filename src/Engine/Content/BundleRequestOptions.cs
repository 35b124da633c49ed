namespace VEM.Engine;

/// <summary>The options for downloading a bundle.</summary>
/// <param name="Timeout">How long the server may be silent.</param>
/// <param name="Retries">How often a failed download is repeated.</param>
public sealed record BundleRequestOptions(TimeSpan Timeout, int RedirectLimit = 8, int Retries = 2)
{
    public BundleRequestOptions()
        : this(TimeSpan.FromSeconds(30)) { }
}
