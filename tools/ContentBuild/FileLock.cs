namespace VEM.ContentBuilding;

/// <summary>
/// A lock between processes, which is released when its process ends. With <see cref="FileShare.Read"/> several can hold it.
/// </summary>
static class FileLock
{
    public static IDisposable Take(string file, FileShare share)
    {
        for (int tries = 0; ; tries++)
        {
            if (TryTake(file, share) is { } held)
                return held;
            // Report once a minute, because a run without any output for a long time counts as hanging.
            if (tries % 600 == 0)
                Console.WriteLine("Another run is building the content; waiting for it.");
            Thread.Sleep(100);
        }
    }

    public static IDisposable? TryTake(string file, FileShare share)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        try
        {
            return new FileStream(file, FileMode.OpenOrCreate, FileAccess.Read, share);
        }
        catch (IOException) when (File.Exists(file))
        {
            return null;
        }
    }
}
