namespace VEM.Engine;

/// <summary>Protects the player's other files from links in a save folder that somebody else has made.</summary>
static class FileLink
{
    /// <summary>
    /// Removes the file if it is a link. Call this before writing into a file of the save folder: the link can lead to any file of the
    /// player.
    /// </summary>
    public static void Remove(string file)
    {
        if (new FileInfo(file).LinkTarget is not null)
            File.Delete(file);
    }
}
