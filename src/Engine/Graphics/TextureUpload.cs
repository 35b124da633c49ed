using SkiaSharp;

namespace VEM.Engine;

/// <summary>The upload of a texture (see <see cref="TextureUploader"/>).</summary>
/// <param name="pixels">Must not be freed until the upload has ended. If they are null, the upload reads its own.</param>
sealed class TextureUpload(SKImage? pixels, Func<SKImage> read, bool withMipmaps) : IDisposable
{
    static readonly SKSamplingOptions smooth = new(SKFilterMode.Linear);

    readonly Lock underWay = new();
    readonly List<SKImage> levels = [];
    volatile bool isOver;
    uint? name;

    /// <summary>The picture, followed by its mipmaps.</summary>
    public IReadOnlyList<SKImage> Levels => levels;

    public bool WithMipmaps => withMipmaps;

    /// <summary>See <see cref="Texture.Detail"/>.</summary>
    public float Detail { get; init; } = 1;

    /// <summary>Whether <see cref="End"/> can return immediately, without waiting or cancelling.</summary>
    public bool IsOver => isOver;

    /// <summary>Must be called on a background thread.</summary>
    /// <param name="reserve">
    /// Allocates memory for the levels, for graphics that can't do it quickly themselves. Returns its name, or null if that fails.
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
                // The frame that needs the picture gets the same error and reports it.
            }
            isOver = true;
        }
    }

    /// <summary>Waits for an upload that is being prepared, and cancels one that has not been started.</summary>
    /// <returns>The name of the allocated memory; null if there is none.</returns>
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
