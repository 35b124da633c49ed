namespace VEM.Assets;

// The download that runs during the tutorial.
public sealed partial class AssetManager
{
    readonly LatestOperation background = new();

    /// <summary>Downloads in the background what every player needs, while the tutorial is played.</summary>
    /// <param name="chunk">The number of bundles in each step; 0 for all. The download can only be stopped between two steps.</param>
    public void StartDownloadInTutorial(int chunk)
    {
        StopDownloadInTutorial();
        Download(chunk, background.Begin()).Forget();
    }

    public void StopDownloadInTutorial()
    {
        background.Cancel();
    }

    /// <summary>Returns whether there is room for this number of bytes on the disk.</summary>
    public bool PredetermineCanDownload(long bytes) => Catalogue.Main is { } catalogue && catalogue.Cache.FreeMegabytes << 20 >= bytes;

    async Task Download(int chunk, CancellationToken stop)
    {
        if (Catalogue.Main is not { } catalogue)
            return;
        AssetLocation[] wanted = [.. catalogue.Locate(RatingLabel), .. catalogue.Locate("preload")];
        AssetLocation[] bundles = [.. wanted.DistinctBy(location => location.Bundle)];
        foreach (AssetLocation[] part in bundles.Chunk(chunk > 0 ? chunk : Math.Max(1, bundles.Length)))
        {
            long size = catalogue.DownloadSize(part);
            if (size == 0 || !PredetermineCanDownload(size))
                continue;
            await catalogue.Download(part);
            if (await Clock.NextFrame(stop).IsCanceled())
            {
                VEMDebug.Log("チュートリアル中のダウンロード処理がキャンセルされました。");
                return;
            }
        }
        if (catalogue.DownloadSize(bundles) == 0)
            GameUtility.GetSaveManager()?.SetValue(SaveManager.Key.Is_PreLoad, 1);
    }

    static string RatingLabel => GameManager.Instance.GameRating == GameRatingType.adult ? "vem_r" : "vem_g";
}
