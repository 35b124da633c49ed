/*
 * Brings the folder of bundles in line with a set of files. Write has them divided into groups and
 * gives each a version that hashes its content. It keeps a bundle if the previous catalogue has
 * that version and its file is there, and writes the others. The new catalogue is saved before
 * files it doesn't name are deleted.
 */
using System.Security.Cryptography;
using System.Text;
using VEM.Engine;

namespace VEM.ContentBuilding;

/// <summary>The folder of finished bundles with their catalogue, in the format of a client's cache.</summary>
sealed class BundleFolder(string folder)
{
    /// <summary>Raise it when the format of bundles changes.</summary>
    const int Version = 2;

    /// <summary>Whether all files that the catalogue names exist.</summary>
    public bool AreWhole() => ReadPresent()?.All(IsThere) == true;

    /// <returns>Null if there is no catalogue, or one of another form.</returns>
    IReadOnlyList<BundleLocation>? ReadPresent()
    {
        // An unreadable form counts as no catalogue, so Write makes all bundles anew instead of
        // failing.
        try
        {
            return CatalogueFile.Read(folder) is { } data ? CatalogueIndex.Read(data).Bundles : null;
        }
        catch (InvalidDataException)
        {
            return null;
        }
    }

    /// <returns>How many bundles were new.</returns>
    public int Write(StoredFile[] files, Labels labels, string password)
    {
        // A bundle whose file is missing or has another length is left out here, and so written
        // again.
        Dictionary<string, BundleLocation> present = (ReadPresent() ?? []).Where(IsThere).ToDictionary(bundle => bundle.Version);
        int written = 0;
        BundleLocation Finish(BundlePlan.Group group)
        {
            string version = VersionOf(group, password);
            if (present.TryGetValue(version, out BundleLocation? same))
                return new BundleLocation(same.Name, version, same.Length, same.Hash, group.Labels, same.Assets);
            Interlocked.Increment(ref written);
            var layout = new BundleLayout(group.Files);
            return BundleWriter.Write(folder, group.Name, version, layout.Assets, layout.Files, group.Labels, password);
        }

        // Finish runs on several threads, hence the interlocked count; AsOrdered keeps the
        // catalogue in the plan's order.
        BundleLocation[] bundles = [.. BundlePlan.Of(files, labels).AsParallel().AsOrdered().Select(Finish)];
        CatalogueFile.Save(folder, new CatalogueIndex(bundles));
        RemoveOthers([.. bundles.Select(bundle => bundle.PathIn(folder))]);
        return written;
    }

    static string VersionOf(BundlePlan.Group group, string password)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        // Another format or password changes every version, so no present bundle is reused.
        hash.AppendData(Encoding.UTF8.GetBytes($"{Version} {password}"));
        foreach (StoredFile file in group.Files)
            hash.AppendData(Encoding.UTF8.GetBytes($"{file.Key} {file.Identity}"));
        return $"{group.Name}_{Convert.ToHexStringLower(hash.GetHashAndReset())[..12]}";
    }

    bool IsThere(BundleLocation bundle) => new FileInfo(bundle.PathIn(folder)) is { Exists: true } file && file.Length == bundle.Length;

    void RemoveOthers(HashSet<string> bundles)
    {
        foreach (string place in Directory.EnumerateDirectories(folder))
        {
            // Paths are compared as text, so both sides must start from the same folder string.
            foreach (string file in Directory.EnumerateFiles(place).Where(file => !bundles.Contains(file)))
                File.Delete(file);
            if (!Directory.EnumerateFileSystemEntries(place).Any())
                Directory.Delete(place);
        }
    }
}
