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
            // Once a minute, since a run that says nothing for long is taken for one that hangs.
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
