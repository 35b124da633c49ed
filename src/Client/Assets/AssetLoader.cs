namespace VEM.Assets;

/// <summary>Loads the assets of one type. All users of an asset share one handle, which counts them.</summary>
public sealed class AssetLoader<T> : AssetWrapper<T>.ILoader
    where T : class
{
    /// <summary>The handles of loaded assets, by path. New loads share them.</summary>
    readonly Dictionary<string, DisposableAsset<T>> cache = [];

    /// <summary>Handles that are still in use, but that new loads no longer share.</summary>
    readonly List<DisposableAsset<T>> retired = [];

    readonly Dictionary<string, string> adultPaths = [];
    Catalogue? catalogue;

    public async Task<IDisposableAsset<T>?> LoadAssetAsync(string path, CancellationToken token)
    {
        FollowCatalogue();
        while (AssetManager.AssetExists(path))
        {
            string loadPath = PathFor(path);
            if (Share(loadPath) is { } known)
                return known;
            AssetLoad<T> load = catalogue!.Load<T>(loadPath);
            bool isCanceled = await load.Completion.WaitAsync(token).IsCanceled();
            if (load.Status == ContentStatus.Succeeded)
                return Share(loadPath, load) ?? Keep(loadPath, load);
            load.Release();
            if (isCanceled || load.Error is not { } error || !await ContentFailure.IsToRetry(loadPath, error))
                return null;
        }
        VEMDebug.Log($"Notfound key: {path}");
        if (path is { Length: > 0 } && (typeof(T) == typeof(Sprite) || typeof(T) == typeof(SkeletonData)))
            MissingPictureException.Report(path);
        return null;
    }

    public async Task<List<IDisposableAsset<T>>> LoadAssetListAsync(string[] paths, CancellationToken token)
    {
        IDisposableAsset<T>?[] assets = await Task.WhenAll(paths.Select(path => LoadAssetAsync(path, token)));
        return [.. assets.OfType<IDisposableAsset<T>>()];
    }

    public IReadOnlyCollection<IDisposableAsset<T>> GetCache() => cache.Values;

    public void Release()
    {
        retired.AddRange(cache.Values);
        cache.Clear();
        adultPaths.Clear();
    }

    public void ReleaseCache(IDisposableAsset<T> handle) => handle.Dispose();

    public void ReleaseCache(string path)
    {
        string loadPath = adultPaths.GetValueOrDefault(path, path);
        (cache.GetValueOrDefault(loadPath) ?? retired.Find(handle => handle.Path == loadPath))?.Dispose();
    }

    public void ReleaseCache(T asset) => cache.Values.Concat(retired).FirstOrDefault(handle => handle.Value == asset)?.Dispose();

    /// <summary>
    /// Returns a further reference if the asset is already loaded, and releases <paramref name="load"/>, which is then not needed.
    /// Otherwise returns null.
    /// </summary>
    DisposableAsset<T>? Share(string loadPath, AssetLoad<T>? load = null)
    {
        if (!cache.TryGetValue(loadPath, out DisposableAsset<T>? handle))
            return null;
        load?.Release();
        handle.ReferenceCount++;
        return handle;
    }

    DisposableAsset<T> Keep(string loadPath, AssetLoad<T> load)
    {
        DisposableAsset<T> handle = null!;
        return cache[loadPath] = handle = new DisposableAsset<T>(load.Value!, Forget, isCanceled: false, loadPath);

        void Forget()
        {
            load.Release();
            if (!retired.Remove(handle))
                cache.Remove(loadPath);
        }
    }

    string PathFor(string path)
    {
        if (adultPaths.TryGetValue(path, out string? known))
            return known;
        if (RatingVariant.Of<T>(path) is not { } variant || !catalogue!.Has(variant))
            return path;
        return adultPaths[path] = variant;
    }

    /// <summary>
    /// If the catalogue has been replaced, drops the cached handles, so that assets are loaded again from the new catalogue.
    /// </summary>
    void FollowCatalogue()
    {
        if (catalogue == Catalogue.Main)
            return;
        Release();
        catalogue = Catalogue.Main;
    }
}
