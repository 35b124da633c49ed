/*
 * Turns each scenery into a flat picture and one more for each named layer. The pieces of a
 * scenery share one fingerprint and one array of lazy images, so a layer is painted when a piece
 * first asks for it and reused by the others. Flatten stacks these images in the recipe's order
 * and keeps what lies inside the cut.
 */
namespace VEM.ContentBuilding.Sceneries;

/// <summary>Makes each recipe of <c>Recipes/Sceneries</c> into one flat picture, and into one for each layer with a name.</summary>
public sealed class SceneryKit : IContentKit
{
    const string Bundles = "Assets/AssetBundles";

    public IEnumerable<ContentPiece> Pieces(string contentFolder) =>
        Scenery.ReadAll(contentFolder).SelectMany(each => Pieces($"{Bundles}/{each.Key}", each.Value, new Motifs(contentFolder)));

    static IEnumerable<ContentPiece> Pieces(string key, Scenery scenery, Motifs motifs)
    {
        // Steps without a motif give null, which OfType drops; the text of each remaining motif
        // goes into the fingerprint once.
        IEnumerable<string> used = scenery.Layers.SelectMany(layer => layer.Steps).Select(step => step.Motif).OfType<string>().Distinct();
        string fingerprint = string.Join(
            ' ',
            [CodeFingerprint.Of(typeof(SceneryKit)), SkeletonPack.Code, JsonSerializer.Serialize(scenery), .. used.Select(motifs.Text)]
        );
        Lazy<SKImage>[] painted =
        [
            .. scenery.Layers.Select(layer => new Lazy<SKImage>(() => LayerPainter.Paint(layer, motifs, SKColor.Parse(scenery.Air)))),
        ];
        yield return new ContentPiece($"{key}.png", fingerprint, () => Flatten(scenery, painted));
        foreach ((Layer layer, Lazy<SKImage> picture) in scenery.Layers.Zip(painted).Where(each => each.First.Name is not null))
            yield return new ContentPiece($"{key}/{layer.Name}.png", fingerprint, () => picture.Value.Png());
    }

    static byte[] Flatten(Scenery scenery, Lazy<SKImage>[] painted)
    {
        SKRect cut = Step.RectOf(scenery.Cut);
        using SKSurface surface = SKSurface.Create(new SKImageInfo((int)cut.Width, (int)cut.Height));
        // Layer areas and the cut share one coordinate system: a layer at x -100 with a cut at x
        // 50 is drawn at x -150.
        foreach ((Layer layer, Lazy<SKImage> picture) in scenery.Layers.Zip(painted))
            surface.Canvas.DrawImage(picture.Value, Step.RectOf(layer.Area).Location - cut.Location, SKSamplingOptions.Default);
        using SKImage image = surface.Snapshot();
        return image.Png();
    }
}
