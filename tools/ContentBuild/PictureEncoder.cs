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

    /// <summary>
    /// The approximate height of the parts into which a tall page of a figure is cut, so that several processors can read it. A multiple of
    /// <see cref="HeightStep"/> is a whole number of pixels at each level of detail.
    /// </summary>
    const int PartHeight = 480,
        HeightStep = 64;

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
        int parts = isDense && !isSliced ? Math.Max(1, picture.Height / PartHeight) : 1,
            height = (picture.Height / parts + HeightStep - 1) / HeightStep * HeightStep;
        using var data = new MemoryStream();
        for (int top = 0; top < picture.Height; top += height)
        {
            var place = SKRectI.Create(0, top, picture.Width, Math.Min(height, picture.Height - top));
            using SKPixmap part = view.ExtractSubset(place)!;
            using SKData encoded = part.Encode(options) ?? throw new InvalidDataException("The picture is too large.");
            encoded.SaveTo(data);
        }
        return data.ToArray();
    }
}
