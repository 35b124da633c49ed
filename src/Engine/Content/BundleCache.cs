using System.Collections.Concurrent;
using System.Security.Cryptography;

namespace VEM.Engine;

/// <summary>
/// The folder of downloaded bundles: a sub-folder for each bundle's name, with a file for each version. Incomplete files are ignored, and
/// interrupted downloads are continued.
/// </summary>
public sealed class BundleCache
{
    const string PartExtension = ".part";
    const int MegabytesLeftFree = 64;

    readonly Task cleaning;
    readonly Dictionary<string, BundleFetch> running = [];

    /// <summary>The files that have been verified completely in this run.</summary>
    readonly ConcurrentDictionary<string, bool> sound = new();

    public BundleCache(string folder, TimeSpan? expiry = null)
    {
        Folder = Path.GetFullPath(folder);
        Expiry = expiry ?? TimeSpan.FromDays(150);
        cleaning = Task.Run(RemoveExpired);
    }

    public string Folder { get; }

    /// <summary>Versions that have not been used for this time are removed at the next start, unless none has.</summary>
    public TimeSpan Expiry { get; set; }

    /// <summary>Whether the clean-up at the start is finished, so that the cache can be used.</summary>
    public bool IsReady => cleaning.IsCompleted;

    /// <summary>The free space for downloads. Some space is reserved for the player's own files, which can't be downloaded again.</summary>
    public long FreeMegabytes
    {
        get
        {
            Directory.CreateDirectory(Folder);
            try
            {
                return Math.Max(0, (new DriveInfo(Folder).AvailableFreeSpace >> 20) - MegabytesLeftFree);
            }
            catch (ArgumentException)
            {
                // Windows only knows the free space of drives, and this folder is on a server. The download itself will show whether there
                // is room.
                return int.MaxValue;
            }
        }
    }

    public IReadOnlyList<string> Names =>
        Directory.Exists(Folder) ? [.. Directory.EnumerateDirectories(Folder).Select(Path.GetFileName)!] : [];

    /// <summary>The versions of a bundle in the cache, the most recently used one first.</summary>
    public IReadOnlyList<string> Versions(string name) =>
        Names.Contains(name)
            ?
            [
                .. new DirectoryInfo(Path.Combine(Folder, name))
                    .EnumerateFiles("*.bundle")
                    .OrderByDescending(file => file.LastWriteTimeUtc)
                    .Select(file => Path.GetFileNameWithoutExtension(file.Name)),
            ]
            : [];

    /// <summary>Restarts the time until the version expires.</summary>
    public void MarkAsUsed(string name, string version)
    {
        if (Versions(name).Contains(version))
            MarkAsUsed(Path.Combine(Folder, name, version + ".bundle"));
    }

    /// <inheritdoc cref="MarkAsUsed(string, string)"/>
    public void MarkAsUsed(BundleLocation bundle) => MarkAsUsed(bundle.PathIn(Folder));

    static void MarkAsUsed(string file)
    {
        try
        {
            File.SetLastWriteTimeUtc(file, DateTime.UtcNow);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // It is missing, a program has it open, or another user owns it, for example after the game was once started with sudo. It can
            // still be read.
        }
    }

    public bool Has(BundleLocation bundle) => new FileInfo(bundle.PathIn(Folder)) is { Exists: true } file && file.Length == bundle.Length;

    /// <summary>Returns the bundle's file. If it is missing or damaged, it is downloaded, with only one attempt.</summary>
    public BundleFetch Fetch(BundleLocation bundle, string address)
    {
        lock (running)
        {
            if (!running.TryGetValue(bundle.File, out BundleFetch? fetch))
            {
                running[bundle.File] = fetch = new BundleFetch();
                fetch.File = Task.Run(() => Get(bundle, address, fetch));
            }
            return fetch;
        }
    }

    /// <summary>Removes all downloads including the catalogue, but no other files in the folder.</summary>
    /// <returns>How many files could not be removed.</returns>
    public int Clear()
    {
        sound.Clear();
        if (!Directory.Exists(Folder))
            return 0;
        (string Name, string[] Files)[] downloads = [.. Names.Select(name => (name, FilesOf(name)))];
        int left = downloads.SelectMany(each => each.Files).Concat(CatalogueFile.FilesIn(Folder)).Count(file => !TryDelete(file));
        foreach (string folder in downloads.Where(each => each.Files.Length > 0).Select(each => Path.Combine(Folder, each.Name)))
        {
            if (!Directory.EnumerateFileSystemEntries(folder).Any())
                Directory.Delete(folder);
        }
        return left;
    }

    /// <summary>All versions of a bundle, including incomplete ones. The folder can contain files that don't belong to the game.</summary>
    string[] FilesOf(string name) =>
        [
            .. Directory
                .EnumerateFiles(Path.Combine(Folder, name), $"{name}_*", new EnumerationOptions { IgnoreInaccessible = true })
                .Where(file => Path.GetExtension(file) is ".bundle" or PartExtension),
        ];

    async Task<string> Get(BundleLocation bundle, string address, BundleFetch fetch)
    {
        try
        {
            await cleaning;
            string file = bundle.PathIn(Folder);
            if (!Has(bundle) || !(sound.ContainsKey(file) || IsSound(file, bundle)))
            {
                Directory.CreateDirectory(Path.GetDirectoryName(file)!);
                await Download(bundle, address, file + PartExtension, fetch);
                await Finish(file + PartExtension, file);
                RemoveOtherVersions(bundle);
            }
            sound[file] = true;
            MarkAsUsed(file);
            return file;
        }
        finally
        {
            lock (running)
                running.Remove(bundle.File);
        }
    }

    /// <summary>On Windows, a virus scanner may have the fresh file open for a moment.</summary>
    static async Task Finish(string part, string file)
    {
        for (int left = 20; ; left--)
        {
            try
            {
                File.Move(part, file, overwrite: true);
                return;
            }
            catch (Exception error) when (left > 0 && error is (IOException or UnauthorizedAccessException))
            {
                await Task.Delay(100);
            }
        }
    }

    static async Task Download(BundleLocation bundle, string address, string part, BundleFetch fetch)
    {
        FileLink.Remove(part);
        long started = new FileInfo(part) is { Exists: true } file ? file.Length : 0;
        if (started > bundle.Length)
            File.Delete(part);
        if (started != bundle.Length)
        {
            WebRequest request = WebRequest.Get(address);
            request.File = part;
            request.Resume = true;
            request.LongestFile = bundle.Length;
            request.Timeout = bundle.Options.Timeout;
            request.RedirectLimit = bundle.Options.RedirectLimit;
            fetch.Request = request;
            await request.Send();
            // If the disk is full, the space is needed, and a file that is too long doesn't belong to the bundle.
            if (request.Outcome == WebOutcome.DataError)
                TryDelete(part);
            if (request.Outcome != WebOutcome.Success)
                throw new RemoteException($"Download failed : {address}", request);
        }
        if (IsSound(part, bundle))
            return;
        File.Delete(part);
        throw new RemoteException($"{address} is not the file that the catalogue names.");
    }

    static bool IsSound(string file, BundleLocation bundle)
    {
        using FileStream stream = SharedFile.OpenRead(file);
        return stream.Length == bundle.Length && SHA256.HashData(stream).AsSpan().SequenceEqual(bundle.Hash.Span);
    }

    void RemoveOtherVersions(BundleLocation bundle)
    {
        string file = bundle.PathIn(Folder);
        foreach (string other in FilesOf(bundle.Name))
        {
            if (other != file)
                TryDelete(other);
        }
    }

    void RemoveExpired()
    {
        if (!Directory.Exists(Folder))
            return;
        string[] files = [.. Names.SelectMany(FilesOf)];
        string[] expired = [.. files.Where(file => DateTime.UtcNow - File.GetLastWriteTimeUtc(file) > Expiry)];
        if (expired.Length < files.Length)
            Array.ForEach(expired, file => TryDelete(file));
        else
        {
            // The player was away for long, or the clock is wrong. Either way they are needed now, and at the next start, too.
            foreach (string file in expired.OrderBy(File.GetLastWriteTimeUtc))
                MarkAsUsed(file);
        }
    }

    /// <summary>Deletes a file if this is possible. One that is in use stays until the clean-up at a later start.</summary>
    static bool TryDelete(string file)
    {
        try
        {
            File.Delete(file);
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }
}
