using System.Text.Json.Nodes;
using SkiaSharp;
using VEM.Engine;

namespace VEM.ContentBuilding;

/// <summary>Gives everything in a folder "HighQuality" again below "LowQuality", with half the pixels each way.</summary>
static class LowQuality
{
    const int Version = 1;

    public static IEnumerable<Source> Twins(IReadOnlyCollection<MadeFile> files)
    {
        HashSet<string> keys = [.. files.Select(file => file.Key)];
        foreach (MadeFile file in files.Where(file => file.Key.Contains("/HighQuality/")))
        {
            string key = file.Key.Replace("/HighQuality/", "/LowQuality/");
            if (!keys.Contains(key))
                yield return new Source(key, $"{Version} half of {Convert.ToHexString(file.Hash)}", () => Halve(file));
        }
    }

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
