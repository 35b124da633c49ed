using SkiaSharp;

namespace VEM.Engine;

/// <summary>A texture on its way to the graphics (see <see cref="TextureUploader"/>).</summary>
/// <param name="pixels">They must stay until the upload has ended. Without them the upload reads its own.</param>
sealed class TextureUpload(SKImage? pixels, Func<SKImage> read, bool withMipmaps) : IDisposable
{
    static readonly SKSamplingOptions smooth = new(SKFilterMode.Linear);

    readonly Lock underWay = new();
    readonly List<SKImage> levels = [];
    volatile bool isOver;
    uint? name;

    /// <summary>The picture, and after it its mipmaps.</summary>
    public IReadOnlyList<SKImage> Levels => levels;

    public bool WithMipmaps => withMipmaps;

    /// <summary>See <see cref="Texture.Detail"/>.</summary>
    public float Detail { get; init; } = 1;

    /// <summary>Whether <see cref="End"/> will not have to wait, and has nothing to call off.</summary>
    public bool IsOver => isOver;

    /// <summary>On a background thread.</summary>
    /// <param name="reserve">
    /// Makes room for the levels where the graphics can't do so quickly themselves, and returns its name; null when they refuse it.
    /// </param>
    public void Prepare(Func<IReadOnlyList<SKImage>, uint?>? reserve = null)
    {
        lock (underWay)
        {
            if (isOver)
                return;
            try
            {
                levels.Add(pixels ?? read());
                while (reserve is not null && withMipmaps && levels[^1] is { Width: > 1 } or { Height: > 1 })
                    levels.Add(Halve(levels[^1]));
                name = reserve?.Invoke(levels);
            }
            catch (Exception)
            {
                // The frame that needs the picture meets the same fault, and reports it.
            }
            isOver = true;
        }
    }

    /// <summary>Waits for an upload that is being prepared, and calls off one that is not.</summary>
    /// <returns>The name of its room, if it has any.</returns>
    public uint? End()
    {
        lock (underWay)
        {
            isOver = true;
            return name;
        }
    }

    static SKImage Halve(SKImage picture)
    {
        var half = SKImage.Create(picture.Info.WithSize(Math.Max(1, picture.Width / 2), Math.Max(1, picture.Height / 2)));
        using SKPixmap to = half.PeekPixels();
        picture.ScalePixels(to, smooth, SKImageCachingHint.Disallow);
        return half;
    }

    public void Dispose()
    {
        foreach (SKImage level in levels.Where(level => level != pixels))
            level.Dispose();
        levels.Clear();
    }
}
