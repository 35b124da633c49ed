using System.Text.RegularExpressions;
using VEM.Engine;

namespace VEM.Harness;

/// <summary>
/// Notices which kinds of pictures, figures and sounds no test asks for: they would only make the download larger. ./test compares the
/// lists of its processes.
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

    /// <summary>Templates are small, twins of lower quality cost nothing, and a figure's pages come with it.</summary>
    bool IsWatched(string key) =>
        !key.EndsWith(".prefab") && !key.Contains("/LowQuality/") && base.Find(Path.ChangeExtension(key, ".atlas")) is null;

    /// <summary>Must be called at the end of each test, because the process may not end in order.</summary>
    public static void Save()
    {
        if (folder is not null && unasked is not null)
            File.WriteAllLines(Path.Combine(folder, $"{Environment.ProcessId}.unasked"), unasked);
    }

    /// <summary>The key without its ids. Single digits stay: they tell forms and faces apart.</summary>
    static string KindOf(string key) => Number().Replace(key, "#");

    [GeneratedRegex(@"\d{2,}")]
    private static partial Regex Number();
}
