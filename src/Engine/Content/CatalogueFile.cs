/*
 * Keeps the catalogue in a folder as a data file and a hash file that vouches for it. Both are
 * replaced through a temporary file and a move, so a reader doesn't find a half-written file under
 * the final name. Read accepts the data only if its hash equals the stored one.
 */
using System.Security.Cryptography;
using System.Text;

namespace VEM.Engine;

/// <summary>The file format of the catalogue. A small second file contains its hash, with which clients can detect changes.</summary>
public static class CatalogueFile
{
    internal const string DataName = "catalogue.bin";
    internal const string HashName = "catalogue.hash";
    const string NewFileSuffix = ".new";

    public static void Save(string folder, CatalogueIndex index)
    {
        using var data = new MemoryStream();
        index.Write(data);
        Save(folder, data.ToArray());
    }

    internal static void Save(string folder, byte[] data)
    {
        Directory.CreateDirectory(folder);
        // The data goes first. If the save stops between the two moves, the old hash doesn't match
        // new data, and Read returns null instead of a mixed pair.
        Replace(Path.Combine(folder, DataName), data);
        Replace(Path.Combine(folder, HashName), Encoding.ASCII.GetBytes(HashOf(data)));
    }

    /// <returns>Null if the folder has no complete catalogue.</returns>
    public static byte[]? Read(string folder)
    {
        string file = Path.Combine(folder, DataName);
        string hashFile = Path.Combine(folder, HashName);
        if (!File.Exists(file) || !File.Exists(hashFile))
            return null;
        byte[] data = File.ReadAllBytes(file);
        // The comparison is exact, so the hash file must hold just the lowercase hex digits that
        // Save writes, without a line break.
        return HashOf(data) == File.ReadAllText(hashFile) ? data : null;
    }

    /// <returns>Includes files that an interrupted save has left.</returns>
    internal static IEnumerable<string> FilesIn(string folder) =>
        ((string[])[DataName, HashName])
            .SelectMany(name => (string[])[name, name + NewFileSuffix])
            .Select(name => Path.Combine(folder, name))
            .Where(File.Exists);

    internal static string HashOf(byte[] data) => Convert.ToHexStringLower(SHA256.HashData(data));

    static void Replace(string file, byte[] data)
    {
        FileLink.Remove(file + NewFileSuffix);
        File.WriteAllBytes(file + NewFileSuffix, data);
        File.Move(file + NewFileSuffix, file, overwrite: true);
    }
}
