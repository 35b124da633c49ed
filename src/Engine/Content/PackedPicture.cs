using System.IO.Compression;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>
/// The forms in which pictures are kept. Those that travel with the program are their finished pixels, deflated: exact, and
/// read five times as fast as any other form. Downloaded ones are WebP.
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

    /// <summary>A downloaded picture may be asked for with fewer pixels than it has.</summary>
    public static SKImage Unpack(SKData packed, int width, int height)
    {
        SKImageInfo info = Info(width, height);
        ReadOnlySpan<byte> bytes = packed.AsSpan();
        return bytes.StartsWith("RIFF"u8) && bytes[8..].StartsWith("WEBP"u8) ? Decode(packed, info) : Inflate(packed, info);
    }

    static SKImage Decode(SKData packed, SKImageInfo info)
    {
        using SKCodec codec = SKCodec.Create(packed) ?? throw new InvalidDataException("The picture is damaged.");
        using SKBitmap picture = PixelBuffer.For(codec.Info.IsOpaque ? info.WithAlphaType(SKAlphaType.Opaque) : info);
        if (codec.GetPixels(picture.Info, picture.GetPixels()) != SKCodecResult.Success)
            throw new InvalidDataException("The picture is damaged.");
        return Take(picture);
    }

    static SKImage Inflate(SKData packed, SKImageInfo info)
    {
        using SKBitmap picture = PixelBuffer.For(info);
        using var deflate = new DeflateStream(packed.AsStream(), CompressionMode.Decompress);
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

    /// <summary>Returns an image that is marked as opaque. It is drawn without reading what is behind it, in half the time.</summary>
    static SKImage Solid(SKBitmap picture)
    {
        using SKBitmap solid = PixelBuffer.For(picture.Info.WithAlphaType(SKAlphaType.Opaque));
        picture.GetPixelSpan().CopyTo(solid.GetPixelSpan());
        return Take(solid);
    }

    /// <summary>The form that Skia draws fastest on desktop machines.</summary>
    static SKImageInfo Info(int width, int height) => new(width, height, SKColorType.Bgra8888, SKAlphaType.Premul);
}
