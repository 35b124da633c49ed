/*
 * Joins each notice with its banner and describes one picture for it, leaving out notices whose
 * banner has a cast. Layer files are hashed while the pieces are listed, but the scene is painted
 * only when a piece is drawn. Draw then hands the scene and the things to a NoticePainter.
 */
namespace VEM.ContentBuilding.Items;

/// <summary>The large pictures of notices.</summary>
public sealed class NoticeKit : IContentKit
{
    const float PixelsPerUnit = 1.5f;

    public IEnumerable<ContentPiece> Pieces(string contentFolder)
    {
        var shelf = new Shelf(contentFolder);
        // Banner names must be unique, or this throws; a notice that names an unknown banner fails
        // at the lookup below.
        var banners = Tables.Read<BannerRecipe[]>(contentFolder, "Banners").ToDictionary(banner => banner.Name);
        return from notice in Tables.Read<NoticeRecipe[]>(contentFolder, "Notices")
            let banner = banners[notice.Banner]
            where banner.Cast is null
            let layers = new Layers(contentFolder, banner.Layers)
            let scene = new Lazy<SKImage>(() => layers.Draw(SceneKit.Stage.Width, SceneKit.Stage.Height))
            select Piece(notice, banner, shelf, scene, layers.Fingerprint);
    }

    /// <param name="sources">A text that changes when the scene does.</param>
    internal static ContentPiece Piece(NoticeRecipe notice, BannerRecipe banner, Shelf shelf, Lazy<SKImage> scene, string sources)
    {
        Recipe[] things = [.. banner.Things.Select(shelf.Thing)];
        // Covers the notice's text, the banner, the things and the scene's layers, since a change
        // to any of them changes the picture.
        string fingerprint = $"{Tables.Code} {Tables.Text(notice)} {Tables.Text(banner)} {Tables.Text(things)} {sources}";
        string key = $"{Tables.Bundles}/Sprites/StartupNotification/{notice.Name}.png";
        // Reading scene.Value inside the function keeps the scene unpainted until this picture is
        // needed.
        return new ContentPiece(key, fingerprint, () => Draw(notice, banner, scene.Value, things)) { PixelsPerUnit = PixelsPerUnit };
    }

    static byte[] Draw(NoticeRecipe notice, BannerRecipe banner, SKImage scene, Recipe[] things)
    {
        var size = new SKImageInfo((int)(NoticePainter.Width * PixelsPerUnit), (int)(NoticePainter.Height * PixelsPerUnit));
        using SKSurface surface = SKSurface.Create(size);
        surface.Canvas.Scale(PixelsPerUnit);
        new NoticePainter(surface.Canvas, notice, banner).Paint(scene, things);
        using SKImage image = surface.Snapshot();
        return image.Png();
    }
}
