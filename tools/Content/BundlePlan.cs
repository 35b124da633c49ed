using System.Numerics;
using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;

namespace VEM.ContentBuilding;

/// <summary>
/// Puts files into bundles by folder and label. A folder that is too large is divided into its sub-folders, so that a
/// changed picture makes players download little.
/// </summary>
sealed partial class BundlePlan
{
    /// <summary>Bytes up to which files share a bundle.</summary>
    const long Limit = 4 << 20;

    public sealed record Group(string Name, string[] Labels, MadeFile[] Files);

    public static IEnumerable<Group> Of(IReadOnlyCollection<MadeFile> files, Labels labels)
    {
        HashSet<string> keys = [.. files.Select(file => file.Key)];
        return files
            .GroupBy(file => string.Join(' ', labels.Of(file.Key, keys)))
            .SelectMany(labelled => Divide("Assets/", [.. labelled], labelled.Key));
    }

    static IEnumerable<Group> Divide(string folder, MadeFile[] files, string labels)
    {
        if (files.Sum(file => (long)file.Asset.Length) <= Limit)
            return [Make(folder, files, labels)];
        return files
            .GroupBy(file => file.Key.IndexOf('/', folder.Length) is >= 0 and int end ? file.Key[..(end + 1)] : folder)
            .SelectMany(part => part.Key == folder ? DivideFolder(folder, [.. part], labels) : Divide(part.Key, [.. part], labels));
    }

    /// <summary>Files of one folder are spread by their names' hashes, so that a new one does not move the others.</summary>
    static IEnumerable<Group> DivideFolder(string folder, MadeFile[] files, string labels)
    {
        // A skeleton is read together with its atlas and pages.
        bool isWhole = files.Any(file => file.Key.EndsWith("_SkeletonData.asset"));
        uint parts = isWhole ? 1 : BitOperations.RoundUpToPowerOf2((uint)(files.Sum(file => (long)file.Asset.Length) / Limit) + 1);
        return files.GroupBy(file => Hash(file.Key)[0] % parts).Select(part => Make(folder, [.. part], labels, $"{part.Key} of {parts}"));
    }

    static Group Make(string folder, MadeFile[] files, string labels, string part = "")
    {
        string place = NotPlain().Replace(folder.TrimEnd('/'), "-").Replace("Assets-", "");
        string name = $"{(place.Length > 70 ? place[^70..] : place)}_{Convert.ToHexStringLower(Hash($"{folder} {labels} {part}"))[..4]}";
        return new Group(name, labels.Split(' '), [.. files.OrderBy(file => file.Key, StringComparer.Ordinal)]);
    }

    static byte[] Hash(string text) => SHA256.HashData(Encoding.UTF8.GetBytes(text));

    [GeneratedRegex("[^A-Za-z0-9_]+")]
    private static partial Regex NotPlain();
}
