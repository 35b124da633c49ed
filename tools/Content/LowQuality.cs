using System.Text.Json.Nodes;

namespace VEM.ContentBuilding;

/// <summary>Gives everything in a folder "HighQuality" again below "LowQuality", with half the pixels each way.</summary>
static class LowQuality
{
    const int Version = 1;

    /// <param name="keys">The keys of all sources: a file drawn for the low quality comes before one made from the high.</param>
    /// <returns>None where the file has no twin to be made.</returns>
    public static string? TwinKey(string key, HashSet<string> keys)
    {
        string twin = key.Replace("/HighQuality/", "/LowQuality/");
        return Source.IsDownloaded(key) && !keys.Contains(twin) ? twin : null;
    }

    /// <summary>The key of the high quality, for a file of either.</summary>
    public static string HighKey(string key) => key.Replace("/LowQuality/", "/HighQuality/");

    public static Source Twin(MadeFile file, string key) => new(key, $"{Version} half of {file.Identity}", () => Halve(file));

    static FinishedFile Halve(MadeFile file)
    {
        if (file.Asset.Width > 0)
            return HalvePicture(file);
        return new FinishedFile(file.Key.EndsWith(".atlas") ? HalveAtlas(file.Read()) : file.Read());
    }

    /// <summary>The game halves it as it reads, so the twin has the same bytes and adds nothing to the download.</summary>
    static FinishedFile HalvePicture(MadeFile file) =>
        new(file.Read())
        {
            Width = (file.Asset.Width + 1) / 2,
            Height = (file.Asset.Height + 1) / 2,
            PixelsPerUnit = file.Asset.PixelsPerUnit / 2,
            Border = file.Asset.Border,
        };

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
        return System.Text.Encoding.UTF8.GetBytes(atlas.ToJsonString());
    }
}
