using System.Security.Cryptography;
using VEM.Engine;

namespace VEM.ContentBuilding;

/// <summary>A finished file in the store. Its content is only read when it is written to a bundle.</summary>
sealed record StoredFile(AssetLocation Asset, byte[] Hash, string File, long Start)
{
    public string Key => Asset.Key;

    /// <summary>Differs if the bytes or the details in the catalogue differ.</summary>
    public string Identity => $"{Convert.ToHexString(Hash)} {Asset.Width} {Asset.PixelsPerUnit} {Asset.Border}";

    /// <returns>Null if there is none, or if a power cut has left only a part of it.</returns>
    public static StoredFile? OpenWhole(string file)
    {
        if (!System.IO.File.Exists(file))
            return null;
        using var reader = new BinaryReader(System.IO.File.OpenRead(file));
        try
        {
            byte[] hash = reader.ReadBytes(SHA256.HashSizeInBytes);
            var made = new StoredFile(AssetTable.Read(reader)[0], hash, file, reader.BaseStream.Position);
            return made.Start + made.Asset.Length == reader.BaseStream.Length ? made : null;
        }
        catch (Exception error)
            when (error is EndOfStreamException or InvalidDataException or FormatException or ArgumentException or IndexOutOfRangeException)
        {
            return null;
        }
    }

    public byte[] Read()
    {
        using FileStream stream = System.IO.File.OpenRead(File);
        stream.Position = Start;
        byte[] data = new byte[Asset.Length];
        stream.ReadExactly(data);
        return data;
    }
}
