using System.Security.Cryptography;

namespace VEM.Engine;

/// <summary>Writes bundles as the catalogue names them.</summary>
public static class BundleWriter
{
    /// <summary>Enciphers files into a bundle below a folder; the same files always give the same bundle.</summary>
    /// <param name="assets">What is known of the files, in their order; their offsets are given anew.</param>
    public static BundleLocation Write(
        string folder,
        string name,
        IReadOnlyList<AssetLocation> assets,
        IReadOnlyList<byte[]> files,
        IReadOnlyList<string> labels,
        string password
    )
    {
        string version = $"{name}_{Fingerprint(assets, files)[..12]}";
        using var data = new MemoryStream();
        using (var cipher = new SkAS(data, password, BundleLocation.SaltOf(version)) { AutoDisposeBaseStream = false })
        {
            foreach (byte[] file in files)
                cipher.Write(file.AsSpan());
        }
        data.Position = 0;
        var bundle = new BundleLocation(name, version, data.Length, SHA256.HashData(data)) { Labels = labels, Assets = assets };
        string path = Path.Combine(folder, bundle.File);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllBytes(path + ".new", data.GetBuffer().AsSpan(0, (int)data.Length));
        File.Move(path + ".new", path, overwrite: true);
        return bundle;
    }

    static string Fingerprint(IReadOnlyList<AssetLocation> assets, IReadOnlyList<byte[]> files)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        using var table = new MemoryStream();
        AssetTable.Write(new BinaryWriter(table), assets);
        hash.AppendData(table.ToArray());
        foreach (byte[] file in files)
            hash.AppendData(file);
        return Convert.ToHexStringLower(hash.GetHashAndReset());
    }
}
