using System.Text.Json.Nodes;
using SkiaSharp;
using VEM.Engine;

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
        return key.StartsWith("Assets/") && !keys.Contains(twin) ? twin : null;
    }

    public static Source Twin(MadeFile file, string key) =>
        new(key, $"{Version} half of {Convert.ToHexString(file.Hash)}", () => Halve(file));

    static FinishedFile Halve(MadeFile file)
    {
        if (file.Asset.Width > 0)
            return HalvePicture(file);
        return new FinishedFile(file.Key.EndsWith(".atlas") ? HalveAtlas(file.Read()) : file.Read());
    }

    static FinishedFile HalvePicture(MadeFile file)
    {
        AssetLocation asset = file.Asset;
        using SKImage whole = PackedPicture.Unpack(file.Read(), asset.Width, asset.Height);
        using SKSurface half = SKSurface.Create(new SKImageInfo((asset.Width + 1) / 2, (asset.Height + 1) / 2));
        half.Canvas.Scale(0.5f);
        // At exactly half the size each new pixel is the mean of four.
        half.Canvas.DrawImage(whole, 0, 0, new SKSamplingOptions(SKFilterMode.Linear));
        using SKImage image = half.Snapshot();
        return FinishedFile.Picture(image, asset.PixelsPerUnit / 2, asset.Border);
    }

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
