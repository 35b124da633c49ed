using SkiaSharp;

namespace VEM.ContentBuilding;

/// <summary>Writes the pictures that players download as WebP, a quarter of the size of their exact pixels.</summary>
static class PictureEncoder
{
    /// <summary>The lowest at which thin lines and soft skies, three times enlarged, still look like the drawing.</summary>
    const int Quality = 90;

    /// <summary>For pictures with more pixels than the stage has units, which are seldom seen enlarged.</summary>
    const int DenseQuality = 84;

    /// <summary>How hard the encoder looks for the smallest exact form.</summary>
    const int Effort = 50;

    /// <summary>Up to this many pixels little is to be saved, and such a picture may be stretched over the whole stage.</summary>
    const int Tiny = 64 * 64;

    /// <param name="isSliced">Stretching would turn every flaw into a stripe, so such a picture is kept exactly.</param>
    public static byte[] Encode(SKImage picture, float pixelsPerUnit, bool isSliced)
    {
        SKWebpEncoderOptions options =
            isSliced || picture.Width * picture.Height <= Tiny
                ? new(SKWebpEncoderCompression.Lossless, Effort)
                : new(SKWebpEncoderCompression.Lossy, pixelsPerUnit > 1 ? DenseQuality : Quality);
        using SKBitmap pixels = SKBitmap.FromImage(picture);
        using SKPixmap view = pixels.PeekPixels();
        using SKData data = view.Encode(options) ?? throw new InvalidDataException("The picture is too large.");
        return data.ToArray();
    }
}
