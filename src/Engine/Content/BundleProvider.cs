namespace VEM.Engine;

/// <summary>Provides bundles for the catalogue. The game can replace it by its own.</summary>
public class BundleProvider(BundleCache cache, string password)
{
    protected BundleCache Cache { get; } = cache;

    public virtual async Task<IBundleResource> Provide(BundleRequest request)
    {
        string file = await Fetch(request);
        return request.IsDownloadOnly ? new DownloadedBundle() : Open(file, request.Location);
    }

    public virtual void Release(BundleLocation location, IBundleResource? resource) => resource?.GetAssetBundle()?.Dispose();

    /// <summary>Opens the file of an encrypted bundle.</summary>
    protected AssetBundle Open(string file, BundleLocation location) =>
        new(new SkAS(SharedFile.OpenRead(file), password, location.Salt), location.Assets);

    async Task<string> Fetch(BundleRequest request)
    {
        for (int attempt = 0; ; attempt++)
        {
            BundleFetch fetch = Cache.Fetch(request.Location, request.Address);
            request.Progress = () => new DownloadStatus(request.Location.Length, fetch.Received, fetch.File.IsCompletedSuccessfully);
            try
            {
                return await BackgroundWork.Run(() => fetch.File);
            }
            catch (RemoteException error) when (attempt < RetriesAfter(error, request.Location.Options))
            {
                TimeSpan pause = request.Location.Options.FirstRetryDelay * (1 << attempt);
                if (pause > TimeSpan.Zero)
                    await Clock.DelayReal(pause);
            }
        }
    }

    /// <summary>Returns how often a download is repeated. A file that can't be saved has one more chance: waiting empties no disk.</summary>
    static int RetriesAfter(RemoteException error, BundleRequestOptions options) =>
        error.Request?.Outcome == WebOutcome.DataError ? Math.Min(1, options.Retries) : options.Retries;

    sealed class DownloadedBundle : IBundleResource
    {
        public AssetBundle? GetAssetBundle() => null;
    }
}
