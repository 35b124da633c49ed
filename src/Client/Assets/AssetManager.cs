namespace VEM.Assets;

/// <summary>
/// Keeps loaded assets until they are released, either singly by their paths or together after a battle. It doesn't count an asset's users:
/// a single release removes the asset for all of them.
/// </summary>
public sealed partial class AssetManager : Singleton<AssetManager>
{
    public delegate void OnCompleteDelegate(object? asset);
    public delegate void OnCompleteSpriteDelegate(Sprite? sprite);

    readonly Dictionary<string, IDisposableAsset<object>> loadDataAssets = [];
    readonly HashSet<string> battleLoadList = [];
    int loadCount;

    /// <summary>Whether a battle is loading. Assets that are loaded meanwhile are released after the battle.</summary>
    public bool isBattleLoad { get; set; }

    /// <summary>Returns whether the catalogue contains the asset; false if there is no catalogue yet.</summary>
    public static bool AssetExists(string? key) => key is not null && Catalogue.Main?.Has(key) == true;

    public bool isLoad() => loadCount > 0;

    /// <summary>Loads an asset. The type depends on the path.</summary>
    /// <param name="callback">Called in every case, with null if there is no such asset.</param>
    public Task LoadDataAsset(string path, OnCompleteDelegate? callback = null) =>
        path switch
        {
            _ when path.Contains("SkeletonData.asset") => LoadDataAsset<SkeletonData>(path, callback),
            _ when path.EndsWith(".png") => LoadDataAsset<Sprite>(path, callback),
            _ when path.EndsWith(".ogg") => LoadDataAsset<SoundClip>(path, callback),
            _ when path.EndsWith(".prefab") => LoadDataAsset<Template>(path, callback),
            _ => LoadDataAsset<object>(path, callback),
        };

    public async Task LoadDataAsset<T>(string path, OnCompleteDelegate? callback = null)
        where T : class
    {
        // Load the asset before `Invoke`, not in its argument: without a callback, the argument would not be evaluated.
        T? asset = await Get<T>(path);
        callback?.Invoke(asset);
    }

    public async Task LoadDataSpriteAsset(string path, OnCompleteSpriteDelegate? callback = null)
    {
        Sprite? sprite = await Get<Sprite>(path);
        callback?.Invoke(sprite);
    }

    public void LoadDataAssets(string[] paths)
    {
        foreach (string path in paths)
            LoadDataAsset(path).Forget();
    }

    public object? GetDataAsset(string path) => loadDataAssets.GetValueOrDefault(path)?.Value;

    public void Release(string path)
    {
        if (loadDataAssets.Remove(path, out IDisposableAsset<object>? asset))
            asset.Dispose();
    }

    public void Release(object asset)
    {
        if (loadDataAssets.FirstOrDefault(each => each.Value.Value == asset).Key is { } path)
            Release(path);
    }

    /// <summary>Releases the assets that were loaded for the battle.</summary>
    public void ReleaseBattle()
    {
        foreach (string path in battleLoadList)
            Release(path);
        battleLoadList.Clear();
        isBattleLoad = false;
    }

    /// <summary>Releases all assets, so that changed ones are loaded again.</summary>
    public void ReleaseCache()
    {
        foreach (string path in loadDataAssets.Keys.ToArray())
            Release(path);
    }

    public void ReleaseAll() => ReleaseCache();

    async Task<T?> Get<T>(string path)
        where T : class
    {
        if (loadDataAssets.TryGetValue(path, out IDisposableAsset<object>? known))
            return known.Value as T;
        if (isBattleLoad)
            battleLoadList.Add(path);
        loadCount++;
        IDisposableAsset<T>? asset;
        try
        {
            asset = await AssetWrapper<T>.Load(path);
        }
        finally
        {
            loadCount--;
        }
        if (asset is not null && !loadDataAssets.TryAdd(path, asset))
            asset.Dispose();
        return asset?.Value;
    }
}
