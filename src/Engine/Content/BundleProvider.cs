/*
 * Gets a bundle's file through the cache and opens it, repeating failed downloads. Provide waits
 * for the private Fetch, which asks the cache again on each attempt, then returns either an open
 * bundle or an empty marker for requests that only download. Release takes back what Provide
 * returned.
 */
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
        BundleRequestOptions options = request.Location.Options;
        // Waiting empties no disk, so a file that can't be saved has only one more chance.
        bool wasUnsaved = false;
        for (int attempt = 0; ; attempt++)
        {
            BundleFetch fetch = Cache.Fetch(request.Location, request.Address);
            // The lambda captures this attempt's fetch, so after a retry the progress follows the
            // new download.
            request.Progress = () => new DownloadStatus(request.Location.Length, fetch.Received, fetch.File.IsCompletedSuccessfully);
            try
            {
                return await BackgroundWork.Run(() => fetch.File);
            }
            catch (RemoteException error) when (attempt < options.Retries && !(wasUnsaved && IsUnsaved(error)))
            {
                // Once a file couldn't be saved, the flag stays set, and a second such failure
                // goes to the caller even if retries are left.
                wasUnsaved |= IsUnsaved(error);
                // With a first delay of 1 s and 4 retries, the pauses are 1, 2, 4 and 8 s, and the
                // fifth failure is thrown.
                TimeSpan pause = options.FirstRetryDelay * (1 << attempt);
                if (pause > TimeSpan.Zero)
                    await Clock.DelayReal(pause);
            }
        }
    }

    static bool IsUnsaved(RemoteException error) => error.Request?.Outcome == WebOutcome.DataError;

    sealed class DownloadedBundle : IBundleResource
    {
        public AssetBundle? GetAssetBundle() => null;
    }
}
