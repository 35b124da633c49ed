using SkiaSharp;

namespace VEM.ContentBuilding;

/// <summary>Encodes downloaded pictures as WebP, at a quarter of their lossless size.</summary>
static class PictureEncoder
{
    /// <summary>The lowest quality at which thin lines and soft skies still look good at three times their size.</summary>
    const int Quality = 90;

    /// <summary>For pictures with a higher resolution than the stage, which are rarely enlarged.</summary>
    const int DenseQuality = 82;

    /// <summary>How much effort the encoder makes to find the smallest lossless file.</summary>
    const int Effort = 50;

    /// <summary>
    /// Pictures with at most this many pixels stay lossless: there is little to save, and they may be stretched over the whole stage.
    /// </summary>
    const int Tiny = 64 * 64;

    /// <param name="isSliced">
    /// Whether the picture is stretched in slices. It stays lossless then, because every flaw would become a stripe.
    /// </param>
    public static byte[] Encode(SKImage picture, bool isDense, bool isSliced)
    {
        SKWebpEncoderOptions options =
            isSliced || picture.Width * picture.Height <= Tiny
                ? new(SKWebpEncoderCompression.Lossless, Effort)
                : new(SKWebpEncoderCompression.Lossy, isDense ? DenseQuality : Quality);
        using SKBitmap pixels = SKBitmap.FromImage(picture);
        using SKPixmap view = pixels.PeekPixels();
        using SKData data = view.Encode(options) ?? throw new InvalidDataException("The picture is too large.");
        return data.ToArray();
    }
}
