/*
 * Makes one large picture for each row of the notices table. Pieces joins a notice with its
 * banner, the banner's layers and its things, and yields them with a delegate that draws. Draw
 * renders the layers into a scene and lets a NoticePainter put scene and things on the canvas.
 */
using SkiaSharp;

namespace VEM.ContentBuilding.Items;

/// <summary>The large pictures of notices.</summary>
public sealed class NoticeKit : IContentKit
{
    const float PixelsPerUnit = 1.5f;

    public IEnumerable<ContentPiece> Pieces(string contentFolder)
    {
        var shelf = new Shelf(contentFolder);
        // Banner names must be unique, or ToDictionary throws; a notice that names an unknown
        // banner throws at the lookup below.
        var banners = Tables.Read<BannerRecipe[]>(contentFolder, "Banners").ToDictionary(banner => banner.Name);
        foreach (NoticeRecipe notice in Tables.Read<NoticeRecipe[]>(contentFolder, "Notices"))
        {
            BannerRecipe banner = banners[notice.Banner];
            var layers = new Layers(contentFolder, banner.Layers);
            Recipe[] things = [.. banner.Things.Select(shelf.Thing)];
            // Holds all that is passed to Draw, so a change to any of it changes the fingerprint.
            string fingerprint = $"{Tables.Code} {Tables.Text(notice)} {Tables.Text(banner)} {Tables.Text(things)} {layers.Fingerprint}";
            string key = $"{Tables.Bundles}/Sprites/StartupNotification/{notice.Name}.png";
            yield return new ContentPiece(key, fingerprint, () => Draw(notice, banner, layers, things)) { PixelsPerUnit = PixelsPerUnit };
        }
    }

    static byte[] Draw(NoticeRecipe notice, BannerRecipe banner, Layers layers, Recipe[] things)
    {
        using SKImage scene = layers.Draw(SceneKit.Stage.Width, SceneKit.Stage.Height);
        var size = new SKImageInfo((int)(NoticePainter.Width * PixelsPerUnit), (int)(NoticePainter.Height * PixelsPerUnit));
        using SKSurface surface = SKSurface.Create(size);
        // Lets the painter work in units while the surface has 1.5 pixels for each.
        surface.Canvas.Scale(PixelsPerUnit);
        new NoticePainter(surface.Canvas, notice, banner).Paint(scene, things);
        using SKImage image = surface.Snapshot();
        return image.Png();
    }
}
