namespace VEM.Engine;

/// <summary>Downloads several bundles into the cache, a few at a time. The download continues after it has been released.</summary>
public sealed class BundleDownload : ContentOperation
{
    const int AtOnce = 4;

    readonly Queue<BundleRequest> waiting;
    readonly List<BundleRequest> running = [];
    readonly BundleProvider provider;
    readonly long total;
    long finishedBytes;
    Exception? error;
    bool isOffline;

    internal BundleDownload(BundleProvider provider, IEnumerable<BundleRequest> requests)
    {
        this.provider = provider;
        waiting = new Queue<BundleRequest>(requests);
        total = waiting.Sum(request => request.Location.Length);
        Completion = Task.WhenAll(Enumerable.Range(0, AtOnce).Select(_ => Work()));
    }

    public override Task Completion { get; }

    /// <summary>The first error. Only a lost connection stops the download of the other bundles: each would wait for it in vain.</summary>
    public override Exception? Error => error;

    public DownloadStatus Progress =>
        new(
            total,
            finishedBytes + running.Sum(request => Math.Min(request.Location.Length, request.Progress?.Invoke().DownloadedBytes ?? 0)),
            Status == ContentStatus.Succeeded
        );

    async Task Work()
    {
        while (!isOffline && waiting.TryDequeue(out BundleRequest? request))
        {
            running.Add(request);
            try
            {
                provider.Release(request.Location, await provider.Provide(request));
                finishedBytes += request.Location.Length;
            }
            catch (Exception failure)
            {
                error ??= failure;
                isOffline |= failure is RemoteException { Request.Outcome: WebOutcome.ConnectionError };
            }
            running.Remove(request);
        }
    }
}
