using System.Security.Cryptography;
using VEM.Engine;

namespace VEM.ContentBuilding;

/// <summary>A finished file in the store. Its content is only read when it is written to a bundle.</summary>
sealed record MadeFile(AssetLocation Asset, byte[] Hash, string File, long Start)
{
    public string Key => Asset.Key;

    /// <summary>Differs if the bytes or the details in the catalogue differ.</summary>
    public string Identity => $"{Convert.ToHexString(Hash)} {Asset.Width} {Asset.PixelsPerUnit} {Asset.Border}";

    public static MadeFile Open(string file)
    {
        using var reader = new BinaryReader(System.IO.File.OpenRead(file));
        byte[] hash = reader.ReadBytes(SHA256.HashSizeInBytes);
        return new MadeFile(AssetTable.Read(reader)[0], hash, file, reader.BaseStream.Position);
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
