using System.Numerics;
using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;

namespace VEM.ContentBuilding;

/// <summary>
/// Distributes files over bundles by folder and label. A folder that is too large is split into its sub-folders, so that players download
/// little when a picture changes.
/// </summary>
sealed partial class BundlePlan
{
    /// <summary>The largest number of bytes for which files share a bundle.</summary>
    const long Limit = 4 << 20;

    public sealed record Group(string Name, string[] Labels, StoredFile[] Files);

    /// <summary>Files that must be in the same bundle, because they have the same bytes or are twins.</summary>
    /// <param name="Key">Determines the bundle.</param>
    sealed record Kin(string Key, StoredFile[] Files)
    {
        public long Length { get; } = Files.Max(file => file.Asset.Length);
    }

    public static IEnumerable<Group> Of(IReadOnlyCollection<StoredFile> files, Labels labels)
    {
        HashSet<string> keys = [.. files.Select(file => file.Key)];
        return files
            .GroupBy(file => string.Join(' ', labels.Of(file.Key, keys)))
            .SelectMany(labelled => Divide("Assets/", KinAmong(labelled), labelled.Key));
    }

    static Kin[] KinAmong(IEnumerable<StoredFile> files)
    {
        HashSet<string> skeletons = [.. files.Where(file => IsSkeleton(file.Key)).Select(file => FolderOf(file.Key))];
        bool MayMove(StoredFile file) => file.Asset.Width > 0 && !skeletons.Contains(FolderOf(file.Key));
        return
        [
            .. files
                .GroupBy(file => MayMove(file) ? Convert.ToHexString(file.Hash) : LowQuality.HighKey(file.Key))
                .Select(kin => new Kin(kin.Select(file => LowQuality.HighKey(file.Key)).Min(StringComparer.Ordinal)!, [.. kin])),
        ];
    }

    /// <summary>
    /// Returns whether a key is that of a skeleton. It is loaded together with its atlas and pages, so its folder is never split.
    /// </summary>
    static bool IsSkeleton(string key) => key.EndsWith("_SkeletonData.asset");

    static string FolderOf(string key) => key[..key.LastIndexOf('/')];

    static IEnumerable<Group> Divide(string folder, Kin[] files, string labels)
    {
        if (files.Sum(file => file.Length) <= Limit)
            return [Make(folder, files, labels)];
        return files
            .GroupBy(file => file.Key.IndexOf('/', folder.Length) is >= 0 and int end ? file.Key[..(end + 1)] : folder)
            .SelectMany(part => part.Key == folder ? DivideFolder(folder, [.. part], labels) : Divide(part.Key, [.. part], labels));
    }

    /// <summary>Distributes the files of one folder by the hashes of their names, so that a new one doesn't move the others.</summary>
    static IEnumerable<Group> DivideFolder(string folder, Kin[] files, string labels)
    {
        bool isWhole = files.Any(file => IsSkeleton(file.Key));
        uint parts = isWhole ? 1 : BitOperations.RoundUpToPowerOf2((uint)(files.Sum(file => file.Length) / Limit) + 1);
        return files.GroupBy(file => Hash(file.Key)[0] % parts).Select(part => Make(folder, [.. part], labels, $"{part.Key} of {parts}"));
    }

    static Group Make(string folder, Kin[] files, string labels, string part = "")
    {
        string place = NotPlain().Replace(folder.TrimEnd('/'), "-").Replace("Assets-", "");
        string hash = Convert.ToHexStringLower(Hash($"{folder} {labels} {part}"));
        // Cut names may be alike, so they need more of the hash. The others are those that players have downloaded.
        string name = place.Length > 30 ? $"{place[^30..]}_{hash[..6]}" : $"{place}_{hash[..4]}";
        return new Group(
            name,
            labels.Split(' '),
            [.. files.SelectMany(kin => kin.Files).OrderBy(file => file.Key, StringComparer.Ordinal)]
        );
    }

    static byte[] Hash(string text) => SHA256.HashData(Encoding.UTF8.GetBytes(text));

    [GeneratedRegex("[^A-Za-z0-9_]+")]
    private static partial Regex NotPlain();
}
