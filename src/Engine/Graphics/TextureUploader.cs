using SkiaSharp;

namespace VEM.Engine;

/// <summary>
/// Uploads textures: brings their pixels to the graphics. Those that are likely to be drawn soon are read on a background thread
/// before, and each frame uploads as many of them as it has time for (see <see cref="TextureMemory"/>).
/// </summary>
class TextureUploader(GRContext graphics) : IDisposable
{
    public virtual void Begin(TextureUpload upload) =>
        Background
            .RunQuietly(() =>
            {
                upload.Prepare();
                return upload;
            })
            .Forget();

    /// <summary>Once for each upload, on the game's thread.</summary>
    /// <returns>The uploaded picture; null if its upload had not begun.</returns>
    public virtual SKImage? End(TextureUpload upload)
    {
        using (upload)
        {
            upload.End();
            return upload.Levels is [var pixels, ..] ? Upload(pixels, upload.WithMipmaps) : null;
        }
    }

    /// <summary>Uploads a picture at once, on the game's thread.</summary>
    /// <param name="pixels">They may have been uploaded already, and now get mipmaps.</param>
    /// <param name="read">Gives the same pixels anew, in plain memory.</param>
    /// <returns>Null if it is too large for the graphics card.</returns>
    public virtual SKImage? Upload(SKImage pixels, bool withMipmaps, Func<SKImage> read) => Upload(pixels, withMipmaps);

    // Outside Skia's own budget, which is for what it makes itself.
    SKImage? Upload(SKImage pixels, bool withMipmaps) => pixels.ToTextureImage(graphics, withMipmaps, budgeted: false);

    /// <summary>After all its uploads have ended.</summary>
    public virtual void Dispose() { }
}
