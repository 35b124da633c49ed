using SkiaSharp;

namespace VEM.Engine;

/// <summary>
/// Uploads textures to the graphics. Textures that will probably be drawn soon are read on a background thread first. Each frame uploads as
/// many of them as it has time for (see <see cref="TextureMemory"/>).
/// </summary>
class TextureUploader(GRContext graphics) : IDisposable
{
    public virtual void Begin(TextureUpload upload) =>
        BackgroundWork
            .RunAtLowPriority(() =>
            {
                upload.Prepare();
                return upload;
            })
            .Forget();

    /// <summary>Must be called once for each upload, on the game's thread.</summary>
    /// <returns>The uploaded picture; null if the upload had not started.</returns>
    public virtual SKImage? End(TextureUpload upload)
    {
        using (upload)
        {
            upload.End();
            return upload.Levels is [var pixels, ..] ? Upload(pixels, upload.WithMipmaps) : null;
        }
    }

    /// <summary>Uploads a picture immediately, on the game's thread.</summary>
    /// <param name="pixels">Can already be uploaded. Then it gets mipmaps.</param>
    /// <param name="read">Reads the same pixels again, into main memory.</param>
    /// <returns>Null if it is too large for the graphics card.</returns>
    public virtual SKImage? Upload(SKImage pixels, bool withMipmaps, Func<SKImage> read) => Upload(pixels, withMipmaps);

    // Not part of Skia's own budget, which is for its internal pictures.
    SKImage? Upload(SKImage pixels, bool withMipmaps) => pixels.ToTextureImage(graphics, withMipmaps, budgeted: false);

    /// <summary>Must be called after all its uploads have ended.</summary>
    public virtual void Dispose() { }
}
