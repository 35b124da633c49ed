using SkiaSharp;

namespace VEM.ContentBuilding;

public static class PngWriter
{
    static readonly SKPngEncoderOptions fast = new(SKPngEncoderFilterFlags.Sub, 1);

    /// <summary>
    /// Encodes a picture for the content build. That decodes it at once and stores it in a format of its own, so this is optimised for
    /// speed, not size.
    /// </summary>
    public static byte[] Png(this SKImage image)
    {
        using SKPixmap pixels = image.PeekPixels()!;
        using SKData data = pixels.Encode(fast)!;
        return data.ToArray();
    }
}
