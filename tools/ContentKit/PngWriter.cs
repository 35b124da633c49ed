using SkiaSharp;

namespace VEM.ContentBuilding;

public static class PngWriter
{
    static readonly SKPngEncoderOptions fast = new(SKPngEncoderFilterFlags.Sub, 1);

    /// <summary>
    /// The form in which kits hand over pictures. The content build reads them at once and keeps them in a form of its own, so
    /// it is written for speed, not size.
    /// </summary>
    public static byte[] Png(this SKImage image)
    {
        using SKPixmap pixels = image.PeekPixels()!;
        using SKData data = pixels.Encode(fast)!;
        return data.ToArray();
    }
}
