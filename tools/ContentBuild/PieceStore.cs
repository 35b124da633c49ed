using System.Security.Cryptography;
using System.Text;
using VEM.Engine;

namespace VEM.ContentBuilding;

/// <summary>
/// A cache of finished files by the fingerprint of their source, so that no file is made twice. All checkouts of a user share it, and their
/// builds may run at the same time.
/// </summary>
/// <param name="mostBytes">The size above which the least recently used files are deleted.</param>
sealed class PieceStore(string folder, long mostBytes = 4L << 30)
{
    /// <summary>Files that no build has used for this long are deleted.</summary>
    static readonly TimeSpan keptUnused = TimeSpan.FromDays(14);

    int made;

    public int Made => made;

    string LockFile => Path.Combine(folder, "lock");

    /// <summary>Until it is disposed of, no other build deletes files.</summary>
    public IDisposable Hold() => FileLock.Take(LockFile, FileShare.Read);

    public StoredFile Get(Source source)
    {
        string name = Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes($"{source.Key}\n{source.Fingerprint}")));
        string file = Path.Combine(folder, name[..2], name);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        if (StoredFile.OpenWhole(file) is { } present)
        {
            File.SetLastWriteTimeUtc(file, DateTime.UtcNow);
            return present;
        }
        Write(file, source.Key, source.Make());
        Interlocked.Increment(ref made);
        return StoredFile.OpenWhole(file) ?? throw new IOException($"{file} can't be read.");
    }

    static void Write(string file, string key, FinishedFile content)
    {
        string draft = $"{file}.{Guid.NewGuid():N}";
        using (var writer = new BinaryWriter(File.Create(draft)))
        {
            writer.Write(SHA256.HashData(content.Data));
            AssetTable.Write(writer, [content.Describe(key)]);
            writer.Write(content.Data);
        }
        try
        {
            File.Move(draft, file, overwrite: true);
        }
        catch (Exception error) when ((error is IOException or UnauthorizedAccessException) && File.Exists(file))
        {
            // Another build was faster, and may already be reading its file.
            File.Delete(draft);
        }
    }

    /// <summary>Does nothing while another build uses the store. The last one cleans up.</summary>
    public void RemoveUnused()
    {
        using IDisposable? alone = FileLock.TryTake(LockFile, FileShare.None);
        if (alone is null)
            return;
        long bytes = 0;
        IEnumerable<FileInfo> pieces = new DirectoryInfo(folder).EnumerateDirectories("??").SelectMany(shelf => shelf.EnumerateFiles());
        foreach (FileInfo piece in pieces.OrderByDescending(piece => piece.LastWriteTimeUtc))
        {
            bytes += piece.Length;
            if (bytes > mostBytes || DateTime.UtcNow - piece.LastWriteTimeUtc > keptUnused)
                piece.Delete();
        }
    }
}
