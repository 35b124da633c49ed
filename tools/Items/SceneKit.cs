using SkiaSharp;

namespace VEM.ContentBuilding.Items;

/// <summary>Whole backgrounds, put together from layers that are drawn once and used by several of them.</summary>
public sealed class SceneKit : IContentKit
{
    public static readonly SKSizeI Stage = new(1280, 720);

    /// <summary>The home screen's are wider: they shift under the player's finger.</summary>
    const int HomeWidth = 1600;

    public IEnumerable<ContentPiece> Pieces(string contentFolder)
    {
        foreach (var (picture, names) in Tables.Read<Dictionary<string, string[]>>(contentFolder, "Scenes"))
        {
            var layers = new Layers(contentFolder, names);
            int width = picture.StartsWith("Sprites/Bg/Home/") ? HomeWidth : Stage.Width;
            yield return new ContentPiece($"{Tables.Bundles}/{picture}.png", $"{width} {layers.Fingerprint}", () => Draw(layers, width));
        }
    }

    static byte[] Draw(Layers layers, int width)
    {
        using SKImage image = layers.Draw(width, Stage.Height);
        return image.Png();
    }
}
