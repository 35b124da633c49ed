namespace VEM.Engine;

/// <summary>Where downloaded content comes from, and how it is asked for.</summary>
public sealed class ContentSettings
{
    /// <summary>The address of the folder that holds the catalogue and the bundles.</summary>
    public required string Address { get; init; }

    /// <summary>The password with which the content build enciphered the bundles.</summary>
    public required string Password { get; init; }

    public BundleRequestOptions Requests { get; init; } = new();

    /// <summary>How much memory may hold assets that nobody uses at the moment, so that they come back at once.</summary>
    public long RestingBytes { get; init; } = 128 << 20;

    /// <summary>Whether something covers the screen, so that assets are better read at once than beside smooth frames.</summary>
    public Func<bool> MustPlayerWait { get; init; } = () => true;
}
