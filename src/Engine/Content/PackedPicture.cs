using System.IO.Compression;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>
/// The form in which pictures are kept: their finished pixels, deflated. Drawn pictures become no larger than as PNG,
/// and are read five times as fast.
/// </summary>
public static class PackedPicture
{
    public static byte[] Pack(SKImage picture)
    {
        using var pixels = new SKBitmap(Info(picture.Width, picture.Height));
        if (!picture.ReadPixels(pixels.Info, pixels.GetPixels()))
            throw new InvalidDataException("The picture's pixels could not be read.");
        using var packed = new MemoryStream();
        using (var deflate = new DeflateStream(packed, CompressionLevel.Optimal))
            deflate.Write(pixels.GetPixelSpan());
        return packed.ToArray();
    }

    public static SKImage Unpack(byte[] packed, int width, int height)
    {
        using var picture = new SKBitmap(Info(width, height));
        using var deflate = new DeflateStream(new MemoryStream(packed), CompressionMode.Decompress);
        deflate.ReadExactly(picture.GetPixelSpan());
        // An image takes over the pixels of an unchangeable bitmap without a copy.
        picture.SetImmutable();
        return SKImage.FromBitmap(picture);
    }

    /// <summary>The form that Skia draws fastest on desktop machines.</summary>
    static SKImageInfo Info(int width, int height) => new(width, height, SKColorType.Bgra8888, SKAlphaType.Premul);
}
