using System.Security.Cryptography;

namespace VEM.Engine;

/// <summary>Writes bundles with the names that the catalogue uses.</summary>
public static class BundleWriter
{
    /// <summary>Encrypts files into a bundle in a folder.</summary>
    /// <param name="version">The name of the file. Different content must have a different name.</param>
    /// <param name="assets">The details of the files, in the same order.</param>
    public static BundleLocation Write(
        string folder,
        string name,
        string version,
        IReadOnlyList<AssetLocation> assets,
        IEnumerable<byte[]> files,
        IReadOnlyList<string> labels,
        string password
    )
    {
        using var data = new MemoryStream();
        using (var cipher = new SkAS(data, password, BundleLocation.SaltOf(version)) { AutoDisposeBaseStream = false })
        {
            foreach (byte[] file in files)
                cipher.Write(file, 0, file.Length);
        }
        data.Position = 0;
        var bundle = new BundleLocation(name, version, data.Length, SHA256.HashData(data), labels, assets);
        string path = bundle.PathIn(folder);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllBytes(path + ".new", data.GetBuffer().AsSpan(0, (int)data.Length));
        File.Move(path + ".new", path, overwrite: true);
        return bundle;
    }
}
