using System.Security.Cryptography;
using SkiaSharp;

namespace VEM.ContentBuilding;

/// <summary>The hand-written files below <c>content</c>. Their path is their key.</summary>
static class HandWrittenFiles
{
    /// <summary>Raise it when plain files are turned into finished ones differently.</summary>
    const int Version = 1;

    /// <summary>The extensions of finished files that differ from the source's.</summary>
    static readonly Dictionary<string, string> endings = new()
    {
        [".xml"] = ".prefab",
        [".svg"] = ".png",
        [".skel"] = "_SkeletonData.asset",
        [".json"] = ".asset",
        [".chapter"] = ".chapter.asset",
    };

    public static IEnumerable<Source> In(string contentFolder)
    {
        string resources = Path.Combine(contentFolder, "Resources");
        foreach (string file in Files(resources))
            yield return Plain(file, Path.GetRelativePath(resources, file));
        foreach (string file in Files(Path.Combine(contentFolder, "Assets")))
            yield return Plain(file, Path.GetRelativePath(contentFolder, file));
    }

    static IEnumerable<string> Files(string folder) =>
        Directory.Exists(folder)
            ? Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories).Where(file => !Path.GetFileName(file).StartsWith('.'))
            : [];

    static Source Plain(string file, string place)
    {
        string extension = Path.GetExtension(file);
        string stem = Path.ChangeExtension(place, null).Replace('\\', '/');
        // If the name without its extension has another one, that is the finished file's, as with movies.
        string key = Path.HasExtension(stem) ? stem : stem + endings.GetValueOrDefault(extension, extension);
        string fingerprint = $"{Version} {Convert.ToHexString(SHA256.HashData(File.ReadAllBytes(file)))}";
        return new Source(key, fingerprint, () => Make(key, file, extension));
    }

    static FinishedFile Make(string key, string file, string extension)
    {
        if (extension == ".svg")
        {
            SvgPicture picture = SvgPicture.Read(file);
            using SKImage drawn = picture.Draw();
            return FinishedFile.Picture(key, drawn, picture.Density, picture.Border);
        }
        byte[] data = File.ReadAllBytes(file);
        if (extension != ".png")
            return new FinishedFile(data);
        using SKImage image = SKImage.FromEncodedData(data);
        return FinishedFile.Picture(key, image);
    }
}
