/*
 * Turns each event banner into a logo and, if it has one, a slogan picture. The public Pieces
 * picks the banners by their prefix and looks up their first thing; the internal one describes the
 * pictures. Nothing is painted until a piece's function runs Draw.
 */
namespace VEM.ContentBuilding.Items;

/// <summary>Makes the logo and the slogan on an event's own screen, in the colours of its banner.</summary>
public sealed class EventTitleKit : IContentKit
{
    /// <summary>The names of events' banners are this prefix and the event's number.</summary>
    internal const string BannerStart = "m_event_";

    const float PixelsPerUnit = 1.5f;

    public IEnumerable<ContentPiece> Pieces(string contentFolder)
    {
        var shelf = new Shelf(contentFolder);
        return Tables
            .Read<BannerRecipe[]>(contentFolder, "Banners")
            .Where(banner => banner.Name.StartsWith(BannerStart))
            .SelectMany(banner => Pieces(banner, shelf.Thing(banner.Things[0])));
    }

    /// <param name="thing">The event's main item.</param>
    internal static IEnumerable<ContentPiece> Pieces(BannerRecipe banner, Recipe thing)
    {
        // The rest of the name becomes part of the file name: "m_event_12" gives
        // "event_logo_12.png".
        string number = banner.Name[BannerStart.Length..];
        // Both the banner and the thing go into the picture, so both are in the fingerprint.
        // Anything else that Draw comes to depend on belongs here too.
        string fingerprint = $"{Tables.Code} {Tables.Text(banner)} {Tables.Text(thing)}";
        ContentPiece Piece(string name, int width, int height, Action<EventPainter> paint) =>
            new($"{Tables.Bundles}/Sprites/EventQuest/{name}_{number}.png", fingerprint, () => Draw(banner, width, height, paint))
            {
                PixelsPerUnit = PixelsPerUnit,
            };
        yield return Piece("LOGO/event_logo", 480, 270, painter => painter.Logo(thing));
        if (banner.Call is { } slogan)
            yield return Piece("Catch/event_catch", 560, 56, painter => painter.Call(slogan));
    }

    /// <summary>
    /// The sizes are in units: a logo of 480 by 270 becomes 720 by 405 pixels, and the canvas is
    /// scaled to match.
    /// </summary>
    static byte[] Draw(BannerRecipe banner, int width, int height, Action<EventPainter> paint)
    {
        using SKSurface surface = SKSurface.Create(new SKImageInfo((int)(width * PixelsPerUnit), (int)(height * PixelsPerUnit)));
        surface.Canvas.Scale(PixelsPerUnit);
        paint(new EventPainter(surface.Canvas, banner, width, height));
        using SKImage image = surface.Snapshot();
        return image.Png();
    }
}
