namespace VEM.Engine;

/// <summary>
/// The game's downloaded assets: finds them, and loads them into memory. It must be used on the game's thread. Reading and downloading run
/// in the background.
/// </summary>
public sealed class Catalogue
{
    /// <summary>For the whole list of files, which is nearly a megabyte: as long as for an answer of the game server.</summary>
    static readonly TimeSpan longestList = TimeSpan.FromMinutes(3);

    readonly ContentSettings settings;
    readonly AssetCache assetCache;
    CatalogueIndex index = CatalogueIndex.Empty;
    string hash = "";

    public Catalogue(ContentSettings settings, BundleCache cache)
    {
        this.settings = settings;
        Cache = cache;
        assetCache = new AssetCache(this, settings);
        Provider = new BundleProvider(cache, settings.Password);
    }

    /// <summary>The running game's catalogue, set by the program.</summary>
    public static Catalogue? Main { get; set; }

    public BundleCache Cache { get; }

    public BundleProvider Provider { get; set; }

    /// <summary>Loads the catalogue from the last run or, if there is none, from the server.</summary>
    /// <returns>False if neither is available. The game can continue and update it later.</returns>
    public async Task<bool> Start()
    {
        if (index != CatalogueIndex.Empty)
            return true;
        if (await BackgroundWork.Run(ReadKept) is { } kept)
        {
            (index, hash) = kept;
            return true;
        }
        try
        {
            await Update();
            return true;
        }
        catch (Exception error) when (error is RemoteException or IOException)
        {
            return false;
        }
    }

    /// <summary>Checks whether the server has a different catalogue.</summary>
    /// <exception cref="RemoteException">The server can't be reached.</exception>
    public async Task<bool> HasUpdate() => await FetchHash() != hash;

    /// <summary>Replaces the catalogue by the server's. Assets in use are not affected, new loads use the new versions.</summary>
    /// <exception cref="RemoteException">It could not be fetched or read; the present one stays.</exception>
    public async Task Update()
    {
        string newHash = await FetchHash();
        byte[] data = (await Fetch(CatalogueFile.DataName)).Data;
        if (CatalogueFile.HashOf(data) != newHash)
            throw new RemoteException("The server's catalogue is being changed or is damaged.");
        try
        {
            (index, hash) = (await BackgroundWork.Run(() => Keep(data)), newHash);
        }
        catch (InvalidDataException error)
        {
            throw new RemoteException($"The server's catalogue can't be read: {error.Message}");
        }
        assetCache.Clear();
    }

    /// <summary>Uses a catalogue that has already been loaded.</summary>
    public void Use(CatalogueIndex given)
    {
        index = given;
        assetCache.Clear();
    }

    /// <summary>Frees the assets that are kept for their next use.</summary>
    internal void FreeResting() => assetCache.Clear();

    public bool Has(string key) => index.Find(key) is not null;

    internal AssetLocation? Find(string key) => index.Find(key);

    /// <summary>The locations of all assets with this key or label; empty if there are none.</summary>
    public IReadOnlyList<AssetLocation> Locate(string keyOrLabel) => index.Locate(keyOrLabel);

    /// <summary>
    /// Loads an asset, or shares it if it is in memory. Small assets that are available locally are loaded before this returns. Release the
    /// load when the asset is no longer needed.
    /// </summary>
    public AssetLoad<T> Load<T>(string key)
        where T : class =>
        index.Find(key) is { } location
            ? new AssetLoad<T>(assetCache, location)
            : new AssetLoad<T>(new KeyNotFoundException($"The catalogue has no {key}."));

    /// <returns>The asset if it is in memory; otherwise null.</returns>
    public T? Loaded<T>(string key)
        where T : class => index.Find(key) is { } location ? (T?)assetCache.Find(location, typeof(T)) : null;

    /// <summary>How many bytes must be downloaded before all of these assets can be loaded.</summary>
    public long DownloadSize(IEnumerable<AssetLocation> locations) => Missing(locations).Sum(bundle => bundle.Length);

    /// <summary>Restarts the time until the downloads of these assets expire.</summary>
    public void MarkAsUsed(IEnumerable<AssetLocation> locations)
    {
        foreach (BundleLocation bundle in locations.Select(location => location.Bundle!).Distinct())
            Cache.MarkAsUsed(bundle);
    }

    public BundleDownload Download(IEnumerable<AssetLocation> locations) =>
        new(Provider, Missing(locations).Select(bundle => Request(bundle, isDownloadOnly: true)));

    internal BundleRequest Request(BundleLocation bundle, bool isDownloadOnly) => new(bundle, AddressOf(bundle.File), isDownloadOnly);

    IEnumerable<BundleLocation> Missing(IEnumerable<AssetLocation> locations) =>
        locations.Select(location => location.Bundle!).Distinct().Where(bundle => !Cache.Has(bundle));

    string AddressOf(string file) => $"{settings.Address.TrimEnd('/')}/{file}";

    async Task<string> FetchHash() => (await Fetch(CatalogueFile.HashName)).Text.Trim();

    async Task<WebRequest> Fetch(string file)
    {
        WebRequest request = WebRequest.Get(AddressOf(file));
        request.Timeout = file == CatalogueFile.DataName ? longestList : settings.Requests.Timeout;
        await request.Send();
        return request.Outcome == WebOutcome.Success ? request : throw new RemoteException($"Download failed : {request.Address}", request);
    }

    (CatalogueIndex, string)? ReadKept()
    {
        try
        {
            return CatalogueFile.Read(Cache.Folder) is { } data
                ? (CatalogueIndex.Read(data, settings.Requests), CatalogueFile.HashOf(data))
                : null;
        }
        catch (Exception error) when (error is IOException or InvalidDataException)
        {
            return null;
        }
    }

    CatalogueIndex Keep(byte[] data)
    {
        CatalogueIndex fetched = CatalogueIndex.Read(data, settings.Requests);
        CatalogueFile.Save(Cache.Folder, data);
        return fetched;
    }
}
