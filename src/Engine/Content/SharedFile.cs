namespace VEM.Engine;

/// <summary>Opens files that may be deleted while they are read. Windows refuses that unless every reader has agreed to it.</summary>
static class SharedFile
{
    public static FileStream OpenRead(string file) => new(file, FileMode.Open, FileAccess.Read, FileShare.Read | FileShare.Delete);
}
