using System.Buffers.Binary;
using System.IO.Compression;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>
/// The forms in which pictures are kept. Those that travel with the program are their finished pixels, deflated: exact, and
/// read five times as fast as any other form. Downloaded ones are WebP. A tall one consists of several WebP files, from top to bottom, so
/// that several processors can read it.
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
        Slice[] slices = [.. SlicesOf(packed)];
        try
        {
            bool isOpaque = slices.All(slice => slice.Info.IsOpaque);
            using SKBitmap picture = PixelBuffer.For(isOpaque ? info.WithAlphaType(SKAlphaType.Opaque) : info);
            int height = slices.Sum(slice => slice.Info.Height);
            int TopOf(int slice) => slices[..slice].Sum(above => above.Info.Height) * info.Height / height;
            bool Read(int slice) => slices[slice].Read(picture, TopOf(slice), TopOf(slice + 1));
            var numbers = Enumerable.Range(0, slices.Length);
            // The pool's threads read pictures only while the player has to wait. At other times, frames need the other processors.
            bool isWhole = Thread.CurrentThread.IsThreadPoolThread ? numbers.AsParallel().All(Read) : numbers.All(Read);
            return isWhole ? Take(picture) : throw new InvalidDataException("The picture is damaged.");
        }
        finally
        {
            Array.ForEach(slices, slice => slice.Dispose());
        }
    }

    /// <summary>Opens the WebP files of which a picture consists. The header of each tells its length.</summary>
    static IEnumerable<Slice> SlicesOf(SKData packed)
    {
        const int LengthAt = 4,
            Header = 8;
        for (int start = 0; start < packed.Size; )
        {
            ReadOnlySpan<byte> rest = packed.AsSpan()[start..];
            long length = rest.Length < Header ? long.MaxValue : Header + BinaryPrimitives.ReadUInt32LittleEndian(rest[LengthAt..]);
            if (length > rest.Length)
                throw new InvalidDataException("The picture ends early.");
            yield return new Slice(SKData.Create(packed.Data + start, (int)length));
            start += (int)length;
        }
    }

    /// <param name="file">Its memory belongs to the whole picture's data.</param>
    sealed class Slice(SKData file) : IDisposable
    {
        readonly SKCodec codec = SKCodec.Create(file) ?? throw new InvalidDataException("The picture is damaged.");

        public SKImageInfo Info => codec.Info;

        public bool Read(SKBitmap picture, int top, int bottom)
        {
            SKImageInfo place = picture.Info.WithSize(picture.Width, bottom - top);
            return codec.GetPixels(place, picture.GetAddress(0, top), picture.RowBytes, SKCodecOptions.Default) == SKCodecResult.Success;
        }

        public void Dispose()
        {
            codec.Dispose();
            file.Dispose();
        }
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
