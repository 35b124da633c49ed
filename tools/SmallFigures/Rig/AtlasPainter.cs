using System.Text.Json;

namespace VEM.ContentBuilding.SmallFigures;

/// <summary>Paints all parts of a figure on one page, at its place.</summary>
static class AtlasPainter
{
    /// <summary>Pixels for each unit: a figure stays sharp at two and a half times its own size.</summary>
    const float Density = 2.5f;

    const int PageWidth = 1024;
    const int PageHeight = 2048;

    // Smaller copies of the page mix neighbouring pixels; so much room keeps the parts apart in the first three of them.
    const int Gap = 8;

    public static (byte[] Page, byte[] Atlas) Paint(IReadOnlyList<DollPart> parts, string page)
    {
        Dictionary<DollPart, SKPointI> places = Arrange(parts, out int height);
        using SKSurface surface = SKSurface.Create(new SKImageInfo(PageWidth, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        foreach ((DollPart part, SKPointI place) in places)
        {
            surface.Canvas.Save();
            surface.Canvas.Translate(place.X, place.Y);
            surface.Canvas.Scale(Density);
            surface.Canvas.Translate(-part.Area.Left, -part.Area.Top);
            surface.Canvas.DrawPicture(part.Picture);
            surface.Canvas.Restore();
        }
        using SKImage image = surface.Snapshot();
        var atlas = new
        {
            pages = new[] { page },
            regions = places.ToDictionary(
                entry => entry.Key.Region,
                entry => new
                {
                    page = 0,
                    x = entry.Value.X,
                    y = entry.Value.Y,
                    width = entry.Key.Area.Width * Density,
                    height = entry.Key.Area.Height * Density,
                    scale = Density,
                }
            ),
        };
        return (image.Png(), JsonSerializer.SerializeToUtf8Bytes(atlas));
    }

    static Dictionary<DollPart, SKPointI> Arrange(IReadOnlyList<DollPart> parts, out int height)
    {
        var places = new Dictionary<DollPart, SKPointI>();
        var packer = new Packer(PageWidth, PageHeight);
        foreach (DollPart part in parts.OrderByDescending(part => part.Area.Height))
        {
            int width = (int)MathF.Ceiling(part.Area.Width * Density) + Gap;
            (int x, int y) = packer.Place(width, (int)MathF.Ceiling(part.Area.Height * Density) + Gap)
                ?? throw new InvalidDataException("The figure has more parts than fit on its page.");
            places.Add(part, new SKPointI(x + Gap / 2, y + Gap / 2));
        }
        height = packer.Used;
        return places;
    }
}
