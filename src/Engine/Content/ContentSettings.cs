namespace VEM.Engine;

/// <summary>The address of downloaded content, and the options for loading it.</summary>
public sealed class ContentSettings
{
    /// <summary>The address of the folder with the catalogue and the bundles.</summary>
    public required string Address { get; init; }

    /// <summary>The password with which the content build has encrypted the bundles.</summary>
    public required string Password { get; init; }

    public BundleRequestOptions Requests { get; init; } = new();

    /// <summary>How much memory unused assets may take. They don't have to be loaded again when they are needed.</summary>
    public long RestingBytes { get; init; } = 128 << 20;

    /// <summary>
    /// Whether something covers the screen. Then assets are loaded as fast as possible, without regard to the frame rate.
    /// </summary>
    public Func<bool> MustPlayerWait { get; init; } = () => true;
}
