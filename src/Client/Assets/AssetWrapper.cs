namespace VEM.Assets;

public interface IDisposableAsset<out T> : IDisposable
{
    T Value { get; }
    string Path { get; }
    int ReferenceCount { get; }
    bool IsCanceled { get; }
}

public static class AssetWrapper<T>
    where T : class
{
    public static Task<IDisposableAsset<T>?> Load(string path, CancellationToken stop) => Task.FromResult<IDisposableAsset<T>?>(null);

    public static void ReleaseCache(string path) { }
}
