namespace VEM.Assets;

/// <summary>
/// Loads the downloaded assets of one type by their path in the catalogue. Release each loaded asset once, by its handle, its path or the
/// asset itself.
/// </summary>
public static class AssetWrapper<T>
    where T : class
{
    public interface ILoader
    {
        Task<IDisposableAsset<T>?> LoadAssetAsync(string path, CancellationToken token);
        Task<List<IDisposableAsset<T>>> LoadAssetListAsync(string[] paths, CancellationToken token);
        IReadOnlyCollection<IDisposableAsset<T>> GetCache();
        void Release();
        void ReleaseCache(IDisposableAsset<T> handle);
        void ReleaseCache(string path);
        void ReleaseCache(T asset);
    }

    public static ILoader Loader { get; set; } = new AssetLoader<T>();

    /// <returns>Null if there is no such asset, or if the load was cancelled or given up.</returns>
    public static Task<IDisposableAsset<T>?> Load(string path, CancellationToken token = default) => Loader.LoadAssetAsync(path, token);

    /// <summary>
    /// Loads an asset for an owner, and releases it when the owner ends. If the owner ends before, the load is cancelled.
    /// </summary>
    /// <param name="owner">A token that is cancelled when the owner ends, such as a view's <see cref="Component.Gone"/>.</param>
    /// <returns>Null if there is no such asset.</returns>
    public static async Task<T?> Hold(string path, CancellationToken owner)
    {
        IDisposableAsset<T>? asset = await Load(path, owner);
        if (asset is not null)
            owner.Register(asset.Dispose);
        owner.ThrowIfCancellationRequested();
        return asset?.Value;
    }

    /// <returns>The assets in the order of the given paths, without those that could not be loaded.</returns>
    public static Task<List<IDisposableAsset<T>>> LoadList(string[] paths, CancellationToken token = default) =>
        Loader.LoadAssetListAsync(paths, token);

    public static IReadOnlyCollection<IDisposableAsset<T>> GetCache() => Loader.GetCache();

    /// <summary>
    /// Makes new loads fetch their assets again, because the content may have changed. Assets in use stay until they are released.
    /// </summary>
    public static void Release() => Loader.Release();

    public static void ReleaseCache(IDisposableAsset<T> handle) => Loader.ReleaseCache(handle);

    public static void ReleaseCache(string path) => Loader.ReleaseCache(path);

    public static void ReleaseCache(T asset) => Loader.ReleaseCache(asset);
}
