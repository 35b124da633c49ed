/*
 * Stores a list of asset locations as a count followed by one record each: fixed fields, a byte of
 * flags, then only the optional fields that the flags announce. Offsets are not stored; reading
 * rebuilds them by adding up lengths, so assets must be written in the order in which their data
 * lies. Both directions must change together, since nothing in the format marks where a field or
 * record begins.
 */
using SkiaSharp;

namespace VEM.Engine;

/// <summary>The file format for the list of assets in one file.</summary>
public static class AssetTable
{
    [Flags]
    enum Has : byte
    {
        Border = 1,
        Head = 2,
        Compression = 4,
    }

    public static void Write(BinaryWriter writer, IReadOnlyCollection<AssetLocation> assets)
    {
        writer.Write(assets.Count);
        foreach (AssetLocation asset in assets)
            Write(writer, asset);
    }

    static void Write(BinaryWriter writer, AssetLocation asset)
    {
        Has has =
            (asset.Border != default ? Has.Border : 0)
            | (asset.Head != default ? Has.Head : 0)
            | (asset.IsCompressed ? Has.Compression : 0);
        writer.Write(asset.Key);
        writer.Write(asset.Length);
        // Width and height take 16 bits each, so they range from 0 to 65535.
        writer.Write((ushort)asset.Width);
        writer.Write((ushort)asset.Height);
        writer.Write(asset.PixelsPerUnit);
        writer.Write((byte)has);
        if (has.HasFlag(Has.Border))
        {
            writer.Write(asset.Border.Left);
            writer.Write(asset.Border.Top);
            writer.Write(asset.Border.Right);
            writer.Write(asset.Border.Bottom);
        }
        if (has.HasFlag(Has.Head))
        {
            writer.Write(asset.Head.Before);
            writer.Write(asset.Head.Length);
        }
    }

    /// <param name="start">The offset of the first asset. Each of the others follows the previous one.</param>
    public static AssetLocation[] Read(BinaryReader reader, long start = 0)
    {
        var assets = new List<AssetLocation>();
        // A count of zero or less gives an empty array.
        for (int count = reader.ReadInt32(); count > 0; count--)
        {
            AssetLocation asset = ReadOne(reader, start);
            if (asset.Length < 0)
                throw new InvalidDataException($"{asset.Key} has no length.");
            // The head must end before the asset's own data and begin within the file. With start
            // 100, Before 40 and Length 10, it covers bytes 60 to 69; a Before of 120 would begin
            // at -20.
            if (asset.Head.Length < 0 || asset.Head.Length > asset.Head.Before || asset.Head.Before > start)
                throw new InvalidDataException($"{asset.Key} begins outside its file.");
            start += asset.Length;
            assets.Add(asset);
        }
        return [.. assets];
    }

    static AssetLocation ReadOne(BinaryReader reader, long offset)
    {
        (string key, int length) = (reader.ReadString(), reader.ReadInt32());
        int width = reader.ReadUInt16();
        int height = reader.ReadUInt16();
        float pixelsPerUnit = reader.ReadSingle();
        var has = (Has)reader.ReadByte();
        // Initializers run in the order written, so the border must stay ahead of the head, as in
        // Write.
        return new AssetLocation(key, offset, length)
        {
            Width = width,
            Height = height,
            PixelsPerUnit = pixelsPerUnit,
            Border = has.HasFlag(Has.Border)
                ? new SKRect(reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle())
                : default,
            Head = has.HasFlag(Has.Head) ? new SharedHead(reader.ReadInt32(), reader.ReadInt32()) : default,
            IsCompressed = has.HasFlag(Has.Compression),
        };
    }
}
