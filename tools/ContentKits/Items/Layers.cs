using System.Security.Cryptography;

namespace VEM.ContentBuilding.Items;

/// <summary>Drawings that are stacked on each other, from back to front.</summary>
sealed class Layers(string contentFolder, IEnumerable<string> names)
{
    readonly string[] files = [.. names.Select(name => Path.Combine(contentFolder, Tables.Bundles, name + ".svg"))];

    public string Fingerprint => string.Join(' ', files.Select(file => Convert.ToHexString(SHA256.HashData(File.ReadAllBytes(file)))));

    /// <summary>Draws all layers. Drawings that are wider than the picture are centred.</summary>
    public SKImage Draw(int width, int height)
    {
        using SKSurface surface = SKSurface.Create(new SKImageInfo(width, height));
        foreach (string file in files)
        {
            using SKImage layer = SvgPainter.Draw(File.ReadAllText(file));
            surface.Canvas.DrawImage(layer, (width - layer.Width) / 2f, height - layer.Height, SKSamplingOptions.Default);
        }
        return surface.Snapshot();
    }
}
