using SkiaSharp;

namespace VEM.Engine;

/// <summary>The location of an asset, and what the catalogue knows about it.</summary>
public sealed class AssetLocation(string key, long offset, int length)
{
    const long UsualCompression = 8;

    /// <summary>The key by which the game loads it.</summary>
    public string Key { get; } = key;

    /// <summary>The offset of its data in its file.</summary>
    public long Offset { get; } = offset;

    /// <summary>The length of its data, without the head that it shares with other assets.</summary>
    public int Length { get; } = length;

    public SharedHead Head { get; init; }

    public bool IsCompressed { get; init; }

    /// <summary>Null for a resource that is built into the program.</summary>
    public BundleLocation? Bundle { get; internal set; }

    /// <summary>Size in pixels; zero if it isn't a picture.</summary>
    public int Width { get; init; }
    public int Height { get; init; }

    public float PixelsPerUnit { get; init; } = 1;

    /// <summary>The edges of a nine-slice picture, in units.</summary>
    public SKRect Border { get; init; }

    public string Extension => Path.GetExtension(Key);

    /// <summary>The memory that the loaded asset takes, estimated in bytes.</summary>
    public long Weight => Width > 0 ? 4L * Width * Height : (Head.Length + Length) * (IsCompressed ? UsualCompression : 1);

    public override string ToString() => Key;
}
