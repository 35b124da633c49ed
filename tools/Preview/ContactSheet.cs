using SkiaSharp;

namespace VEM.ContentBuilding.Preview;

/// <summary>Pictures side by side.</summary>
static class ContactSheet
{
    public const int Width = 2400;

    public static SKColor Ground { get; } = SKColor.Parse("#b9cdf0");

    /// <param name="columns">Without it there are as many as rows, and the cells shrink until they fit.</param>
    public static void Save(string file, SKImage[] cells, int? columns = null)
    {
        if (cells.Length == 0)
            throw new ArgumentException("Nothing matches.");
        int across = Math.Min(cells.Length, columns ?? (int)Math.Ceiling(Math.Sqrt(cells.Length)));
        (int width, int height) = (cells.Max(cell => cell.Width), cells.Max(cell => cell.Height));
        float scale = columns is null ? Math.Min(1, (float)Width / across / width) : 1;
        using SKSurface sheet = SKSurface.Create(
            new SKImageInfo((int)(width * across * scale), (int)(height * ((cells.Length + across - 1) / across) * scale))
        );
        // A single picture keeps its transparency, so that it can be laid on another.
        if (cells.Length > 1)
            sheet.Canvas.Clear(Ground);
        sheet.Canvas.Scale(scale);
        foreach ((int i, SKImage cell) in cells.Index())
            sheet.Canvas.DrawImage(
                cell,
                i % across * width,
                i / across * height,
                new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear)
            );
        File.WriteAllBytes(file, sheet.Snapshot().Png());
    }

    public static SKImage Cell(int width, int height, Action<SKCanvas> draw)
    {
        using SKSurface cell = SKSurface.Create(new SKImageInfo(width, height));
        draw(cell.Canvas);
        return cell.Snapshot();
    }
}
