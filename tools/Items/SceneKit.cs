using SkiaSharp;

namespace VEM.ContentBuilding.Items;

/// <summary>Whole backgrounds, put together from layers that are drawn once and used by several of them.</summary>
public sealed class SceneKit : IContentKit
{
    public static readonly SKSizeI Stage = new(1280, 720);

    public IEnumerable<ContentPiece> Pieces(string contentFolder)
    {
        foreach (var (picture, names) in Tables.Read<Dictionary<string, string[]>>(contentFolder, "Scenes"))
        {
            var layers = new Layers(contentFolder, names);
            yield return new ContentPiece($"{Tables.Bundles}/{picture}.png", layers.Fingerprint, () => Draw(layers));
        }
    }

    static byte[] Draw(Layers layers)
    {
        using SKImage image = layers.Draw(Stage.Width, Stage.Height);
        return image.Png();
    }
}
