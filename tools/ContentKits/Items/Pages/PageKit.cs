/*
 * Describes one picture for each row of the table of pages, and paints it through a PagePainter
 * only when the piece's function runs. One Shelf serves all pages, both for fingerprints and for
 * drawing.
 */
namespace VEM.ContentBuilding.Items;

/// <summary>The how-to pages that explain a screen on the first visit.</summary>
public sealed class PageKit : IContentKit
{
    const float PixelsPerUnit = 1.5f;

    public IEnumerable<ContentPiece> Pieces(string contentFolder)
    {
        var shelf = new Shelf(contentFolder);
        foreach (PageRecipe page in Tables.Read<PageRecipe[]>(contentFolder, "Pages"))
        {
            // Includes the fingerprints of the page's pictures, the guide's among them, so that a
            // changed drawing also renews the pages that show it.
            string fingerprint = $"{Tables.Code} {Tables.Text(page)} {string.Join(' ', page.Pictures.Select(shelf.Fingerprint))}";
            yield return new ContentPiece($"{Tables.Bundles}/Sprites/SubTutorial/{page.Name}.png", fingerprint, () => Draw(page, shelf))
            {
                PixelsPerUnit = PixelsPerUnit,
            };
        }
    }

    static byte[] Draw(PageRecipe page, Shelf shelf)
    {
        var size = new SKImageInfo((int)(PagePainter.Width * PixelsPerUnit), (int)(PagePainter.Height * PixelsPerUnit));
        using SKSurface surface = SKSurface.Create(size);
        surface.Canvas.Scale(PixelsPerUnit);
        new PagePainter(surface.Canvas, page, shelf).Paint();
        using SKImage image = surface.Snapshot();
        return image.Png();
    }
}
