namespace VEM.ContentBuilding.Items;

/// <summary>Makes whole backgrounds from layers. A layer that several backgrounds use is drawn only once.</summary>
public sealed class SceneKit : IContentKit
{
    public static readonly SKSizeI Stage = new(1280, 720);

    /// <summary>The home screen's backgrounds are wider, because they scroll when the player drags them.</summary>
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
