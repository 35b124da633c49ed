namespace VEM.Assets;

/// <summary>
/// Loads the downloaded assets of one type by their path in the catalogue. Whoever loads an asset keeps it while it is
/// shown and gives it back once, by its handle, its path or the asset itself.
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

    /// <returns>Null when there is no such asset, or when the load was cancelled or given up.</returns>
    public static Task<IDisposableAsset<T>?> Load(string path, CancellationToken token = default) => Loader.LoadAssetAsync(path, token);

    /// <summary>Loads an asset for an owner, and gives it back when the owner has ended. A load that outlasts its owner is cancelled.</summary>
    /// <param name="owner">Such as a view's <see cref="Component.Gone"/>.</param>
    /// <returns>Null when there is no such asset.</returns>
    public static async Task<T?> Hold(string path, CancellationToken owner)
    {
        IDisposableAsset<T>? asset = await Load(path, owner);
        if (asset is not null)
            owner.Register(asset.Dispose);
        owner.ThrowIfCancellationRequested();
        return asset?.Value;
    }

    /// <returns>The assets in the order of their paths, without those that could not be loaded.</returns>
    public static Task<List<IDisposableAsset<T>>> LoadList(string[] paths, CancellationToken token = default) =>
        Loader.LoadAssetListAsync(paths, token);

    public static IReadOnlyCollection<IDisposableAsset<T>> GetCache() => Loader.GetCache();

    /// <summary>Lets later loads begin anew, with content that may have changed. What is in use stays until it is given back.</summary>
    public static void Release() => Loader.Release();

    public static void ReleaseCache(IDisposableAsset<T> handle) => Loader.ReleaseCache(handle);

    public static void ReleaseCache(string path) => Loader.ReleaseCache(path);

    public static void ReleaseCache(T asset) => Loader.ReleaseCache(asset);
}
