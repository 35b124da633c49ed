using System.IO.Compression;
using VEM.Engine;

namespace VEM.ContentBuilding;

/// <summary>
/// The layout of one bundle. Texts are compressed. A file that is equal to an earlier one, or begins like it, refers to it instead of
/// repeating the same bytes. That saves copies, and the code books that make up a third of a short sound.
/// </summary>
sealed class BundleLayout
{
    /// <summary>Compressing a file, or sharing its beginning, is only worthwhile from this many bytes.</summary>
    const int Least = 256;

    const int BrotliQuality = 9;
    const int BrotliWindow = 22;

    /// <summary>The files that are written in full, with their offsets.</summary>
    readonly List<(int Offset, byte[] Data)> whole = [];
    int length;

    public BundleLayout(IEnumerable<StoredFile> files)
    {
        foreach (StoredFile file in files)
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

    /// <returns>Null if it would not get smaller.</returns>
    static byte[]? Compress(byte[] data)
    {
        byte[] buffer = new byte[data.Length];
        return data.Length >= Least && BrotliEncoder.TryCompress(data, buffer, out int written, BrotliQuality, BrotliWindow)
            ? buffer[..written]
            : null;
    }
}
