using System.IO.Compression;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>An open file of assets. Several threads can read it at the same time.</summary>
public class AssetBundle : IBundleResource, IDisposable
{
    readonly Stream stream;
    readonly Lock reading = new();
    readonly Dictionary<string, AssetLocation> assets;

    public AssetBundle(Stream stream, IEnumerable<AssetLocation> assets)
    {
        this.stream = stream;
        this.assets = assets.ToDictionary(asset => asset.Key);
    }

    AssetBundle IBundleResource.GetAssetBundle() => this;

    public AssetLocation? Find(string key) => assets.GetValueOrDefault(key);

    public virtual byte[] Read(AssetLocation asset)
    {
        byte[] data = new byte[asset.Head.Length + asset.Length];
        Read(asset, data);
        return asset.IsCompressed ? Expand(data) : data;
    }

    void Read(AssetLocation asset, Span<byte> data)
    {
        lock (reading)
        {
            stream.Position = asset.Offset - asset.Head.Before;
            stream.ReadExactly(data[..asset.Head.Length]);
            stream.Position = asset.Offset;
            stream.ReadExactly(data[asset.Head.Length..]);
        }
    }

    static byte[] Expand(byte[] compressed)
    {
        using var brotli = new BrotliStream(new MemoryStream(compressed), CompressionMode.Decompress);
        using var data = new MemoryStream();
        brotli.CopyTo(data);
        return data.ToArray();
    }

    public virtual SKImage Picture(AssetLocation asset) => Picture(asset, detail: 1);

    /// <param name="detail">The fraction of its width and height that is needed.</param>
    internal unsafe SKImage Picture(AssetLocation asset, float detail)
    {
        // Not an array: large ones stay in the runtime's heap for minutes, and all pictures of a battle would gather there.
        using SKData packed = SKData.Create(asset.Head.Length + asset.Length);
        Read(asset, new Span<byte>((void*)packed.Data, (int)packed.Size));
        return PackedPicture.Unpack(packed, (int)MathF.Round(asset.Width * detail), (int)MathF.Round(asset.Height * detail));
    }

    public void Dispose()
    {
        lock (reading)
            stream.Dispose();
        GC.SuppressFinalize(this);
    }
}
