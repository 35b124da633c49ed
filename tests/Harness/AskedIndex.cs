using System.Text.RegularExpressions;
using VEM.Engine;

namespace VEM.Harness;

/// <summary>
/// Records which kinds of pictures, skeletons and sounds no test loads: they are probably unused, and only make the download larger. ./test
/// compares the lists of all its processes.
/// </summary>
sealed partial class AskedIndex : CatalogueIndex
{
    static readonly string? folder = Environment.GetEnvironmentVariable("TEST_SHARES");
    static HashSet<string>? unasked;

    public AskedIndex(IReadOnlyList<BundleLocation> bundles)
        : base(bundles) =>
        unasked ??= [
            .. from bundle in bundles from asset in bundle.Assets where bundle.Length > 0 && IsWatched(asset.Key) select KindOf(asset.Key),
        ];

    public override AssetLocation? Find(string key)
    {
        unasked!.Remove(KindOf(key));
        return base.Find(key);
    }

    /// <summary>
    /// Returns whether an asset is checked. Templates are too small to matter, low-quality versions always exist beside the others, and a
    /// skeleton's pages are loaded with it.
    /// </summary>
    bool IsWatched(string key) =>
        !key.EndsWith(".prefab") && !key.Contains("/LowQuality/") && base.Find(Path.ChangeExtension(key, ".atlas")) is null;

    /// <summary>
    /// Writes down which kinds of assets this process hasn't loaded. Call it at the end of each test, because the process may be ended at
    /// any time.
    /// </summary>
    public static void Save()
    {
        if (folder is not null && unasked is not null)
            File.WriteAllLines(Path.Combine(folder, $"{Environment.ProcessId}.unasked"), unasked);
    }

    /// <summary>Returns the key with "#" in place of its ids. Single digits stay, because they distinguish forms and faces.</summary>
    static string KindOf(string key) => Number().Replace(key, "#");

    [GeneratedRegex(@"\d{2,}")]
    private static partial Regex Number();
}
