namespace VEM.Engine;

/// <summary>How one bundle is asked for.</summary>
/// <param name="Timeout">The longest silence of the server.</param>
/// <param name="Retries">How often a failed download is tried again.</param>
public sealed record BundleRequestOptions(TimeSpan Timeout, int RedirectLimit = 8, int Retries = 2)
{
    public BundleRequestOptions()
        : this(TimeSpan.FromSeconds(30)) { }
}
