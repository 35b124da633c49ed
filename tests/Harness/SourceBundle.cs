using SkiaSharp;
using VEM.ContentBuilding;
using VEM.Engine;

namespace VEM.Harness;

/// <summary>Provides the hand-written files in <c>content/Assets</c> as if a content build had just put them into a bundle.</summary>
sealed class SourceBundle : AssetBundle
{
    static readonly Dictionary<string, string> endings = new()
    {
        [".xml"] = ".prefab",
        [".svg"] = ".png",
        [".skel"] = "_SkeletonData.asset",
        [".json"] = ".asset",
        [".chapter"] = ".chapter.asset",
    };

    readonly Dictionary<string, string> files;

    SourceBundle(Dictionary<string, string> files, AssetLocation[] assets)
        : base(Stream.Null, assets)
    {
        this.files = files;
        Location = new BundleLocation("Source", "Source", 0, default, [], assets);
    }

    /// <param name="files">The files of the assets by their keys.</param>
    public SourceBundle(Dictionary<string, string> files)
        : this(files, [.. files.Select(file => Describe(file.Key, file.Value))]) { }

    public BundleLocation Location { get; }

    /// <param name="built">The time of the last content build. Older pictures are left out, except those of skeletons.</param>
    public static SourceBundle Open(DateTime built)
    {
        string folder = Path.Combine(Project.Content, "Assets");
        var files = new Dictionary<string, string>();
        foreach (string file in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories))
        {
            if (
                Path.GetExtension(file) != ".svg"
                || File.GetLastWriteTimeUtc(file) > built
                || File.Exists(Path.ChangeExtension(file, ".atlas"))
            )
                files[KeyOf(file)] = file;
        }
        return new SourceBundle(files);
    }

    /// <summary>Returns the key under which the game finds a source file.</summary>
    public static string KeyOf(string file)
    {
        string extension = Path.GetExtension(file);
        string path = Path.GetRelativePath(Project.Content, Path.ChangeExtension(file, null)).Replace('\\', '/');
        return Path.HasExtension(path) ? path : path + endings.GetValueOrDefault(extension, extension);
    }

    static AssetLocation Describe(string key, string file)
    {
        if (Path.GetExtension(file) != ".svg")
            return new AssetLocation(key, 0, 0);
        SvgPicture picture = SvgPicture.Read(file);
        return new AssetLocation(key, 0, 0) { PixelsPerUnit = picture.Density, Border = picture.Border };
    }

    public override byte[] Read(AssetLocation asset) => File.ReadAllBytes(files[asset.Key]);

    public override SKImage Picture(AssetLocation asset) =>
        files[asset.Key].EndsWith(".svg") ? SvgPicture.Read(files[asset.Key]).Draw() : SKImage.FromEncodedData(files[asset.Key]);
}
