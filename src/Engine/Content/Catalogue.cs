namespace VEM.Engine;

/// <summary>
/// The game's downloaded assets: which there are, where they stand, and how they come into memory. It belongs to the game's
/// thread; reading and downloading happen beside it.
/// </summary>
public sealed class Catalogue
{
    readonly ContentSettings settings;
    readonly AssetShelf shelf;
    CatalogueIndex index = CatalogueIndex.Empty;
    string hash = "";

    public Catalogue(ContentSettings settings, BundleCache cache)
    {
        this.settings = settings;
        Cache = cache;
        shelf = new AssetShelf(this, settings);
        Provider = new BundleProvider(cache, settings.Password);
    }

    /// <summary>The running game's catalogue, set by the program.</summary>
    public static Catalogue? Main { get; set; }

    public BundleCache Cache { get; }

    public BundleProvider Provider { get; set; }

    /// <summary>Takes up the catalogue that was kept from the last run, or else the server's.</summary>
    /// <returns>False when there is neither; the game may go on and update it later.</returns>
    public async Task<bool> Start()
    {
        if (index != CatalogueIndex.Empty)
            return true;
        if (await Background.Run(ReadKept) is { } kept)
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

    /// <summary>Asks the server whether its catalogue is another one.</summary>
    /// <exception cref="RemoteException">The server could not be asked.</exception>
    public async Task<bool> HasUpdate() => await FetchHash() != hash;

    /// <summary>Takes up the server's catalogue. Assets in use stay as they are; new loads see the new ones.</summary>
    /// <exception cref="RemoteException">It could not be fetched or read; the present one stays.</exception>
    public async Task Update()
    {
        string newHash = await FetchHash();
        byte[] data = (await Fetch(CatalogueFile.DataName)).Data;
        if (CatalogueFile.HashOf(data) != newHash)
            throw new RemoteException("The server's catalogue is being changed or is damaged.");
        try
        {
            (index, hash) = (await Background.Run(() => Keep(data)), newHash);
        }
        catch (InvalidDataException error)
        {
            throw new RemoteException($"The server's catalogue can't be read: {error.Message}");
        }
        shelf.Clear();
    }

    /// <summary>Takes up a catalogue that is at hand already.</summary>
    public void Use(CatalogueIndex given)
    {
        index = given;
        shelf.Clear();
    }

    public bool Has(string key) => index.Find(key) is not null;

    internal AssetLocation? Find(string key) => index.Find(key);

    /// <summary>The places of all assets with a key or a label; empty when there is none.</summary>
    public IReadOnlyList<AssetLocation> Locate(string keyOrLabel) => index.Locate(keyOrLabel);

    /// <summary>
    /// Loads an asset, or shares it when it is in memory. What is small and at hand is there when this returns. Release the
    /// load when the asset is no longer used.
    /// </summary>
    public AssetLoad<T> Load<T>(string key)
        where T : class =>
        index.Find(key) is { } location
            ? new AssetLoad<T>(shelf, location)
            : new AssetLoad<T>(new KeyNotFoundException($"The catalogue has no {key}."));

    /// <returns>The asset when somebody has loaded it and it is in memory.</returns>
    public T? Loaded<T>(string key)
        where T : class => index.Find(key) is { } location ? (T?)shelf.Find(location, typeof(T)) : null;

    /// <summary>The bytes that must still be downloaded before all of these assets can be loaded.</summary>
    public long DownloadSize(IEnumerable<AssetLocation> locations) => Missing(locations).Sum(bundle => bundle.Length);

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
        request.Timeout = settings.Requests.Timeout;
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
