namespace VEM.Assets;

public sealed class DisposableAsset<T>(T value, Action dispose, bool isCanceled, string path) : IDisposableAsset<T>
{
    bool disposed;

    public T Value => value;
    public bool IsCanceled => isCanceled;
    public string Path => path;
    public int ReferenceCount { get; set; } = 1;

    /// <summary>Releases one reference. With the last one, the asset itself is released.</summary>
    public void Dispose()
    {
        ReferenceCount--;
        if (disposed || ReferenceCount >= 1)
            return;
        disposed = true;
        dispose();
    }
}
