/*
 * Caches finished files on disk under a hash of their source's key and fingerprint. Get makes a
 * file only if that name is missing, then opens it. A file's write time stands for its last use:
 * Get renews it, and RemoveUnused deletes by it.
 */
using System.Security.Cryptography;
using System.Text;
using VEM.Engine;

namespace VEM.ContentBuilding;

/// <summary>Keeps every finished file under the fingerprint of its source, so that none is made twice.</summary>
sealed class PieceStore(string folder)
{
    /// <summary>What no build has asked for in this time is thrown away.</summary>
    static readonly TimeSpan keptUnused = TimeSpan.FromDays(14);

    int made;

    public int Made => made;

    public MadeFile Get(Source source)
    {
        string name = Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes($"{source.Key}\n{source.Fingerprint}")));
        string file = Path.Combine(folder, name[..2], name);
        if (!File.Exists(file))
        {
            Write(file, source.Key, source.Make());
            Interlocked.Increment(ref made);
        }
        else if (DateTime.UtcNow - File.GetLastWriteTimeUtc(file) > TimeSpan.FromDays(1))
            File.SetLastWriteTimeUtc(file, DateTime.UtcNow);
        return MadeFile.Open(file);
    }

    static void Write(string file, string key, FinishedFile content)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        // Written under another name and moved once closed, so an interrupted run leaves no
        // partial file that Get would accept.
        using (var writer = new BinaryWriter(File.Create(file + ".new")))
        {
            // MadeFile.Open relies on this order: hash, table, then data up to the end.
            writer.Write(SHA256.HashData(content.Data));
            AssetTable.Write(writer, [content.Describe(key)]);
            writer.Write(content.Data);
        }
        File.Move(file + ".new", file, overwrite: true);
    }

    public void RemoveUnused()
    {
        // Get renews times at most daily, so a file may go some 13 days after its last use.
        foreach (string file in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories))
        {
            if (DateTime.UtcNow - File.GetLastWriteTimeUtc(file) > keptUnused)
                File.Delete(file);
        }
    }
}
