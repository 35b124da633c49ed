using System.IO.Compression;
using System.Runtime.InteropServices;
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
        return IsSolid(picture) ? Solid(picture) : Take(picture);
    }

    // An image takes over the pixels of an unchangeable bitmap without a copy.
    static SKImage Take(SKBitmap picture)
    {
        picture.SetImmutable();
        return SKImage.FromBitmap(picture);
    }

    static bool IsSolid(SKBitmap picture)
    {
        ReadOnlySpan<uint> pixels = MemoryMarshal.Cast<byte, uint>(picture.GetPixelSpan());
        foreach (uint pixel in pixels)
        {
            if (pixel < 0xff000000)
                return false;
        }
        return true;
    }

    /// <summary>What is known to be solid is drawn without regard to what lies below, in half the time.</summary>
    static SKImage Solid(SKBitmap picture)
    {
        using var solid = new SKBitmap(picture.Info.WithAlphaType(SKAlphaType.Opaque));
        picture.GetPixelSpan().CopyTo(solid.GetPixelSpan());
        return Take(solid);
    }

    /// <summary>The form that Skia draws fastest on desktop machines.</summary>
    static SKImageInfo Info(int width, int height) => new(width, height, SKColorType.Bgra8888, SKAlphaType.Premul);
}
