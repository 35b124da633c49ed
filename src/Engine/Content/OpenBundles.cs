/*
 * Shares one opened bundle among its users by counting them. Open starts the request for the first
 * caller, and later callers await the same task. Each successful Open needs one Close, and the
 * last one releases the bundle.
 */
namespace VEM.Engine;

/// <summary>The open bundles. A bundle is opened only once, and stays open as long as an asset in memory needs it.</summary>
sealed class OpenBundles(Catalogue catalogue)
{
    readonly Dictionary<BundleLocation, OpenBundle> open = [];

    public async Task<AssetBundle> Open(BundleLocation location)
    {
        if (!open.TryGetValue(location, out OpenBundle? bundle))
            open[location] = bundle = new OpenBundle(catalogue.Provider, catalogue.Request(location, isDownloadOnly: false));
        // Counted before the await, so that another user's Close can't remove the entry while this
        // caller waits.
        bundle.Users++;
        try
        {
            IBundleResource resource = await bundle.Resource;
            return resource.GetAssetBundle() ?? throw new InvalidDataException($"{location} could not be opened.");
        }
        catch
        {
            // A failed Open gives back its own count, so callers close only what they got.
            Close(location);
            throw;
        }
    }

    public void Close(BundleLocation location)
    {
        OpenBundle bundle = open[location];
        if (--bundle.Users > 0)
            return;
        open.Remove(location);
        if (bundle.Resource.IsCompletedSuccessfully)
            bundle.Provider.Release(location, bundle.Resource.Result);
    }

    sealed class OpenBundle(BundleProvider provider, BundleRequest request)
    {
        public BundleProvider Provider { get; } = provider;
        public Task<IBundleResource> Resource { get; } = provider.Provide(request);
        public int Users { get; set; }
    }
}
