using System.Diagnostics;
using Microsoft.Data.Sqlite;

namespace VEM.Server;

/// <summary>The copy of a world that lies beside it, in case its file is damaged or gone.</summary>
static class DailyCopy
{
    static string PathOf(string world) => world + ".bak";

    /// <summary>Renews the copy at the first start of a day.</summary>
    /// <param name="isUrgent">Renews it in any case: the world is about to be changed as a whole.</param>
    public static void Keep(WorldFile file, string world, bool isUrgent)
    {
        string copy = PathOf(world);
        if (!isUrgent && File.Exists(copy) && File.GetLastWriteTime(copy).Date == DateTime.Today)
            return;
        try
        {
            file.CopyTo(copy);
        }
        catch (Exception error) when (error is SqliteException or IOException or UnauthorizedAccessException)
        {
            Trace.TraceWarning($"No copy of the world could be made: {error.Message}");
        }
    }

    /// <summary>Puts the copy in the place of a world that is missing or empty.</summary>
    /// <returns>The day of the copy; none when the world is there, or there is no copy.</returns>
    public static DateTime? TakeWhereMissing(string world)
    {
        string copy = PathOf(world);
        if (new FileInfo(world) is { Exists: true, Length: > 0 } || !File.Exists(copy))
            return null;
        DateTime day = File.GetLastWriteTime(copy);
        File.Move(copy, world, overwrite: true);
        Trace.TraceWarning($"The game goes on from {copy}, of {day}.");
        return day;
    }
}
