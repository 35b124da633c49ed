using System.Security.Cryptography;
using System.Text.Json;
using SkiaSharp;

namespace VEM.ContentBuilding.Items;

/// <summary>Whole backgrounds, put together from layers that are drawn once and used by several of them.</summary>
public sealed class SceneKit : IContentKit
{
    const string Folder = "Assets/AssetBundles";

    static readonly SKSizeI stage = new(1280, 720);

    static readonly JsonSerializerOptions json = new(JsonSerializerDefaults.Web);

    public IEnumerable<ContentPiece> Pieces(string contentFolder)
    {
        string table = File.ReadAllText(Path.Combine(contentFolder, "Recipes", "Scenes.json"));
        foreach (var (picture, layers) in JsonSerializer.Deserialize<Dictionary<string, string[]>>(table, json)!)
        {
            string[] files = [.. layers.Select(layer => Path.Combine(contentFolder, Folder, layer + ".svg"))];
            string fingerprint = string.Join(' ', files.Select(file => Convert.ToHexString(SHA256.HashData(File.ReadAllBytes(file)))));
            yield return new ContentPiece($"{Folder}/{picture}.png", fingerprint, () => Draw(files));
        }
    }

    /// <summary>Lays the layers on each other. They may be wider than the stage: their middle counts.</summary>
    static byte[] Draw(string[] files)
    {
        using SKSurface surface = SKSurface.Create(new SKImageInfo(stage.Width, stage.Height));
        foreach (string file in files)
        {
            using SKImage layer = SvgPainter.Draw(File.ReadAllText(file));
            surface.Canvas.DrawImage(layer, (stage.Width - layer.Width) / 2f, stage.Height - layer.Height, SKSamplingOptions.Default);
        }
        using SKImage image = surface.Snapshot();
        using SKData data = image.Encode(SKEncodedImageFormat.Png, 100);
        return data.ToArray();
    }
}
