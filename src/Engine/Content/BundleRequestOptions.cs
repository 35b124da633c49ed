namespace VEM.Engine;

/// <summary>The options for downloading a bundle.</summary>
/// <param name="Timeout">How long the server may be silent.</param>
/// <param name="Retries">How often a failed download is repeated.</param>
public sealed record BundleRequestOptions(TimeSpan Timeout, int RedirectLimit = 8, int Retries = 4)
{
    public BundleRequestOptions()
        : this(TimeSpan.FromSeconds(30)) { }

    /// <summary>The time before the first repetition. It doubles with each, so that a short dropout doesn't end a long download.</summary>
    public TimeSpan FirstRetryDelay { get; init; } = TimeSpan.FromSeconds(1);
}
