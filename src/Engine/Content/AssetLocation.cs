using SkiaSharp;

namespace VEM.Engine;

/// <summary>Where one asset stands, and what is known of it before it is read.</summary>
public sealed class AssetLocation(string key, long offset, int length)
{
    const long UsualCompression = 8;

    /// <summary>The address under which the game asks for it.</summary>
    public string Key { get; } = key;

    /// <summary>Its first byte in its file.</summary>
    public long Offset { get; } = offset;

    /// <summary>The bytes that it has for itself there.</summary>
    public int Length { get; } = length;

    public SharedHead Head { get; init; }

    public bool IsCompressed { get; init; }

    /// <summary>None for a resource that travels with the program.</summary>
    public BundleLocation? Bundle { get; internal set; }

    /// <summary>Size in pixels; zero for what is no picture.</summary>
    public int Width { get; init; }
    public int Height { get; init; }

    public float PixelsPerUnit { get; init; } = 1;

    /// <summary>The edges of a nine-slice picture, in units.</summary>
    public SKRect Border { get; init; }

    public string Extension => Path.GetExtension(Key);

    /// <summary>About the bytes of memory that the asset takes once it is read.</summary>
    public long Weight => Width > 0 ? 4L * Width * Height : (Head.Length + Length) * (IsCompressed ? UsualCompression : 1);

    public override string ToString() => Key;
}
