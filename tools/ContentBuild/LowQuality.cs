using System.Text;
using System.Text.Json.Nodes;

namespace VEM.ContentBuilding;

/// <summary>Makes a "LowQuality" twin of everything in folders named "HighQuality", at half the resolution.</summary>
static class LowQuality
{
    const int Version = 2;

    /// <param name="keys">The keys of all sources. A file that was drawn for the low quality has priority over a generated one.</param>
    /// <returns>Null if no twin has to be made.</returns>
    public static string? TwinKey(string key, HashSet<string> keys)
    {
        string twin = key.Replace("/HighQuality/", "/LowQuality/");
        return Source.IsDownloaded(key) && !keys.Contains(twin) ? twin : null;
    }

    /// <summary>The key of the high quality, for the keys of both.</summary>
    public static string HighKey(string key) => key.Replace("/LowQuality/", "/HighQuality/");

    public static Source Twin(StoredFile file, string key) => new(key, $"{Version} half of {file.Identity}", () => Halve(file));

    static FinishedFile Halve(StoredFile file)
    {
        if (file.Asset.Width > 0)
            return HalvePicture(file);
        return new FinishedFile(
            file.Key.EndsWith(".atlas") ? HalveAtlas(file.Read())
            : file.Key.EndsWith(".prefab") ? NameTwins(file.Read())
            : file.Read()
        );
    }

    /// <summary>The game scales it down while loading. The twin has the same bytes, so it adds nothing to the download.</summary>
    static FinishedFile HalvePicture(StoredFile file) =>
        new(file.Read())
        {
            Width = (file.Asset.Width + 1) / 2,
            Height = (file.Asset.Height + 1) / 2,
            PixelsPerUnit = file.Asset.PixelsPerUnit / 2,
            Border = file.Asset.Border,
        };

    /// <summary>A template of the low quality shows the pictures of the low quality.</summary>
    static byte[] NameTwins(byte[] template) =>
        Encoding.UTF8.GetBytes(Encoding.UTF8.GetString(template).Replace("/HighQuality/", "/LowQuality/"));

    static byte[] HalveAtlas(byte[] json)
    {
        JsonNode atlas = JsonNode.Parse(json)!;
        foreach (var (_, region) in atlas["regions"]!.AsObject())
        {
            foreach (string measure in new[] { "x", "y", "width", "height", "scale" })
            {
                if (region![measure] is { } value)
                    region[measure] = value.GetValue<float>() / 2;
            }
        }
        return Encoding.UTF8.GetBytes(atlas.ToJsonString());
    }
}
