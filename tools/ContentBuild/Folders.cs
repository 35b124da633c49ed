namespace VEM.ContentBuilding;

/// <summary>The folders of sources and results in the project.</summary>
/// <param name="sharedStore">The finished pieces of all checkouts; null to keep a store of its own.</param>
sealed class Folders(string root, string? sharedStore = null)
{
    public string Sources { get; } = Path.Combine(root, "content");
    public string Build { get; } = Path.Combine(root, "build");

    public string Bundles => Path.Combine(Build, "bundles");
    public string Store => sharedStore ?? Path.Combine(Build, "cache");
    public string ResourcePack => Path.Combine(Build, "resources.pack");

    /// <summary>The file with the bundles' password.</summary>
    public string KeyFile => Path.Combine(Build, "content.key");

    /// <summary>The file with the fingerprint of the sources from which the results were made.</summary>
    public string StateFile => Path.Combine(Build, "content.state");

    public static Folders? Find(string start)
    {
        for (DirectoryInfo? folder = new(start); folder is not null; folder = folder.Parent)
        {
            if (
                File.Exists(Path.Combine(folder.FullName, "Directory.Packages.props"))
                && Directory.Exists(Path.Combine(folder.FullName, "content"))
            )
                return new Folders(folder.FullName, SharedStore());
        }
        return null;
    }

    /// <summary>Waits until no other run writes to the results.</summary>
    public IDisposable Lock() => FileLock.Take(Path.Combine(Build, "content.lock"), FileShare.None);

    /// <summary>A folder in the user's cache; null if the user has none.</summary>
    static string? SharedStore()
    {
        string cache = Environment.GetEnvironmentVariable("XDG_CACHE_HOME") is { Length: > 0 } named
            ? named
            : Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.UserProfile), ".cache");
        try
        {
            return Path.IsPathRooted(cache) ? Directory.CreateDirectory(Path.Combine(cache, "pelloran", "pieces")).FullName : null;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }
}
