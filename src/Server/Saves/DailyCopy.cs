using System.Diagnostics;
using Microsoft.Data.Sqlite;

namespace VEM.Server;

/// <summary>The backup beside a world, in case the world's file is damaged or gone.</summary>
static class DailyCopy
{
    static string PathOf(string world) => world + ".bak";

    /// <summary>Writes the backup, unless there is one of today.</summary>
    public static void Keep(WorldFile file, string world)
    {
        string copy = PathOf(world);
        if (!File.Exists(copy) || File.GetLastWriteTime(copy).Date != DateTime.Today)
            Write(file, copy);
    }

    /// <summary>
    /// Keeps the world as it is before an update changes it. It stays for good, since a wrong step may only be noticed after some days.
    /// </summary>
    /// <param name="version">The version that it will have.</param>
    public static void KeepBefore(int version, WorldFile file, string world)
    {
        Write(file, $"{world}.before-{version}");
        Write(file, PathOf(world));
    }

    /// <summary>
    /// Replaces the backup by the documents that could be read from a damaged file, unless the backup has one that the file has lost. Fails
    /// if the new backup can't be written, for example on a full disk, so that the old one doesn't replace the file.
    /// </summary>
    public static void Renew(WorldFile file, StoredDocument[] stored, string world)
    {
        if (!Read(PathOf(world)).ExceptBy(stored.Select(KeyOf), KeyOf).Any())
            file.CopyTo(PathOf(world));

        static (long, string) KeyOf(StoredDocument document) => (document.Owner, document.Name);
    }

    /// <returns>Nothing when there is no backup, or a damaged one.</returns>
    static StoredDocument[] Read(string copy)
    {
        if (!File.Exists(copy))
            return [];
        try
        {
            using var file = new WorldFile(copy, int.MaxValue);
            return [.. file.ReadAll()];
        }
        catch (Exception error) when (WorldFile.IsDamage(error))
        {
            return [];
        }
    }

    static void Write(WorldFile file, string copy)
    {
        try
        {
            file.CopyTo(copy);
        }
        catch (Exception error) when (error is SqliteException or IOException or UnauthorizedAccessException)
        {
            Trace.TraceWarning($"No copy of the world could be made: {error.Message}");
        }
    }

    /// <summary>Restores the backup when the world is missing or empty.</summary>
    /// <returns>When the backup was made; null when nothing was restored.</returns>
    public static DateTime? TakeWhereMissing(string world)
    {
        string copy = PathOf(world);
        if (new FileInfo(world) is { Exists: true, Length: > 0 } || !File.Exists(copy))
            return null;
        DateTime made = File.GetLastWriteTime(copy);
        File.Move(copy, world, overwrite: true);
        Trace.TraceWarning($"The game goes on from {copy}, of {made}.");
        return made;
    }
}
