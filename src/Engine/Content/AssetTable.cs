using SkiaSharp;

namespace VEM.Engine;

/// <summary>The written form of the assets of one file.</summary>
public static class AssetTable
{
    public static void Write(BinaryWriter writer, IReadOnlyCollection<AssetLocation> assets)
    {
        writer.Write(assets.Count);
        foreach (AssetLocation asset in assets)
        {
            writer.Write(asset.Key);
            writer.Write(asset.Length);
            writer.Write((ushort)asset.Width);
            writer.Write((ushort)asset.Height);
            writer.Write(asset.PixelsPerUnit);
            writer.Write(asset.Border != default);
            if (asset.Border == default)
                continue;
            writer.Write(asset.Border.Left);
            writer.Write(asset.Border.Top);
            writer.Write(asset.Border.Right);
            writer.Write(asset.Border.Bottom);
        }
    }

    /// <param name="start">Where the first asset begins; each follows the one before it.</param>
    public static AssetLocation[] Read(BinaryReader reader, long start = 0)
    {
        var assets = new List<AssetLocation>();
        for (int count = reader.ReadInt32(); count > 0; count--)
        {
            var asset = new AssetLocation(reader.ReadString(), start, reader.ReadInt32())
            {
                Width = reader.ReadUInt16(),
                Height = reader.ReadUInt16(),
                PixelsPerUnit = reader.ReadSingle(),
                Border = reader.ReadBoolean()
                    ? new SKRect(reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle())
                    : default,
            };
            if (asset.Length < 0)
                throw new InvalidDataException($"{asset.Key} has no length.");
            start += asset.Length;
            assets.Add(asset);
        }
        return [.. assets];
    }
}
