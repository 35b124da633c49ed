/*
 * Finds the project's root by walking up from a given folder, derives the paths of sources and
 * results from it, and lets one run at a time write the results.
 */
namespace VEM.ContentBuilding;

/// <summary>The places of sources and results in the project.</summary>
sealed class Folders(string root)
{
    public string Sources { get; } = Path.Combine(root, "content");
    public string Build { get; } = Path.Combine(root, "build");

    public string Bundles => Path.Combine(Build, "bundles");
    public string Cache => Path.Combine(Build, "cache");
    public string ResourcePack => Path.Combine(Build, "resources.pack");

    /// <summary>Holds the password of the bundles.</summary>
    public string KeyFile => Path.Combine(Build, "content.key");

    /// <summary>Tells of which sources the results were made.</summary>
    public string StateFile => Path.Combine(Build, "content.state");

    public static Folders? Find(string start)
    {
        // Both marks must be in the same folder, so a lone "content" on the way up doesn't end the
        // search.
        for (DirectoryInfo? folder = new(start); folder is not null; folder = folder.Parent)
        {
            if (
                File.Exists(Path.Combine(folder.FullName, "Directory.Packages.props"))
                && Directory.Exists(Path.Combine(folder.FullName, "content"))
            )
                return new Folders(folder.FullName);
        }
        return null;
    }

    /// <summary>Waits until no other run writes the results.</summary>
    public IDisposable Lock()
    {
        // A missing folder would raise an IOException too, which the loop would take for a held
        // lock and wait on forever.
        Directory.CreateDirectory(Build);
        for (bool waited = false; ; waited = true)
        {
            try
            {
                // The open stream is the lock, not the file's existence, so a leftover file blocks
                // nobody.
                return new FileStream(Path.Combine(Build, "content.lock"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            }
            catch (IOException)
            {
                if (!waited)
                    Console.WriteLine("Another run is building the content; waiting for it.");
                Thread.Sleep(100);
            }
        }
    }
}
