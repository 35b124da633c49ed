namespace VEM.ContentBuilding.Items;

/// <summary>Banners of events, draws and campaigns, each in the sizes in which screens show it.</summary>
public sealed class BannerKit : IContentKit
{
    const float PixelsPerUnit = 1.5f;

    /// <summary>Lists show banners slightly smaller than their actual size.</summary>
    const float RowScale = 0.92f;

    /// <summary>The folder of each size, and the banners' width in units of the stage.</summary>
    static readonly (string Name, float Width)[] sizes = [("LL", 560), ("L", 350), ("S", 280)];

    public IEnumerable<ContentPiece> Pieces(string contentFolder)
    {
        var shelf = new Shelf(contentFolder);
        return from banner in Tables.Read<BannerRecipe[]>(contentFolder, "Banners")
            where banner.Cast is null
            let layers = new Layers(contentFolder, banner.Layers)
            // Drawing the scene is most of the work, and all sizes show the same.
            let scene = new Lazy<SKImage>(() => layers.Draw(SceneKit.Stage.Width, SceneKit.Stage.Height))
            from piece in Pieces(banner, shelf, scene, layers.Fingerprint)
            select piece;
    }

    /// <param name="sources">A text that changes when the scene does.</param>
    internal static IEnumerable<ContentPiece> Pieces(BannerRecipe banner, Shelf shelf, Lazy<SKImage> scene, string sources)
    {
        Recipe[] shown = [.. banner.Things.Select(shelf.Thing)];
        string fingerprint = $"{Tables.Code} {Tables.Text(banner)} {Tables.Text(shown)} {sources}";
        foreach (var (folder, width) in Places(banner))
        {
            yield return new ContentPiece($"{folder}/{banner.Name}.png", fingerprint, () => Draw(banner, scene.Value, shown, width))
            {
                PixelsPerUnit = PixelsPerUnit,
            };
        }
    }

    static IEnumerable<(string Folder, float Width)> Places(BannerRecipe banner) =>
        banner.Folder is { } folder
            ? [(folder, BannerPainter.Width)]
            : sizes
                .Where(size => banner.Sizes.Contains(size.Name))
                .Select(size => ($"{Tables.Bundles}/Sprites/Banner/{size.Name}", size.Width));

    static byte[] Draw(BannerRecipe banner, SKImage scene, Recipe[] things, float width)
    {
        float density = width / BannerPainter.Width * PixelsPerUnit;
        var size = new SKImageInfo((int)(BannerPainter.Width * density), (int)(BannerPainter.Height * density));
        using SKSurface surface = SKSurface.Create(size);
        surface.Canvas.Scale(density);
        new BannerPainter(surface.Canvas, banner, width / BannerPainter.Width * RowScale).Paint(scene, things);
        using SKImage image = surface.Snapshot();
        return image.Png();
    }
}
