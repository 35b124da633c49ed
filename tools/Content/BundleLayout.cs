using System.IO.Compression;
using VEM.Engine;

namespace VEM.ContentBuilding;

/// <summary>
/// The files of one bundle as they are written. Texts are compressed, and what a file has in common with the beginning of an
/// earlier one is not written again: all of a twin or a copy, or the code books that are a third of a short sound.
/// </summary>
sealed class BundleLayout
{
    /// <summary>Bytes below which neither is worth a look.</summary>
    const int Least = 256;

    const int BrotliQuality = 9;
    const int BrotliWindow = 22;

    /// <summary>The files that are written whole, with their places.</summary>
    readonly List<(int Offset, byte[] Data)> whole = [];
    int length;

    public BundleLayout(IEnumerable<MadeFile> files)
    {
        foreach (MadeFile file in files)
            Add(file.Asset, file.Read());
    }

    public List<AssetLocation> Assets { get; } = [];

    public List<byte[]> Files { get; } = [];

    void Add(AssetLocation asset, byte[] data)
    {
        byte[]? compressed = asset.Width > 0 || asset.Extension == ".ogg" ? null : Compress(data);
        data = compressed ?? data;
        SharedHead head = LongestHead(data);
        if (head.Length == 0)
            whole.Add((length, data));
        Files.Add(data[head.Length..]);
        Assets.Add(
            new AssetLocation(asset.Key, length, data.Length - head.Length)
            {
                Width = asset.Width,
                Height = asset.Height,
                PixelsPerUnit = asset.PixelsPerUnit,
                Border = asset.Border,
                Head = head,
                IsCompressed = compressed is not null,
            }
        );
        length += data.Length - head.Length;
    }

    SharedHead LongestHead(byte[] data) =>
        whole
            .Select(earlier => new SharedHead(length - earlier.Offset, data.AsSpan().CommonPrefixLength(earlier.Data)))
            .Where(head => head.Length >= Least)
            .DefaultIfEmpty()
            .MaxBy(head => head.Length);

    /// <returns>None where it would not become smaller.</returns>
    static byte[]? Compress(byte[] data)
    {
        byte[] room = new byte[data.Length];
        return data.Length >= Least && BrotliEncoder.TryCompress(data, room, out int written, BrotliQuality, BrotliWindow)
            ? room[..written]
            : null;
    }
}
