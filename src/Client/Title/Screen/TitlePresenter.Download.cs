namespace VEM.Title;

// The download of new and changed assets.
public sealed partial class TitlePresenter
{
    /// <summary>The number of bundles that are downloaded together. Before each group, the free space on the disk is checked.</summary>
    const int splitNum = 20;
    const int FastFrames = 300;
    const string RunnerPath = "Assets/AssetBundles/CharactersSD/sd_1001001/sd_1001001_SkeletonData.asset";

    readonly DownloadProgress progress = new();

    string RatingLabel => model.IsR ? "vem_r" : "vem_g";

    /// <summary>Waits for the game's content, if it is still being made.</summary>
    /// <returns>False if the content could not be made.</returns>
    async Task<bool> FinishContent()
    {
        if (ClientContent.Making is not { } making)
            return true;
        while (!making.Done.IsCompleted)
        {
            view.ShowMaking(making.Part);
            await Clock.NextFrame(Gone);
        }
        view.HideMaking();
        if (!await making.Done)
        {
            await DialogPopup(
                "エラー",
                "ゲームの絵や音を作れませんでした。\nくわしい理由は、保存フォルダーのlog.txtにあります。",
                TextType.CLOSE
            );
            return false;
        }
        ClientContent.Making = null;
        await FollowCatalogue();
        return true;
    }

    /// <summary>
    /// Updates the catalogue. If the catalogue has changed, the client remembers this until all changed assets are downloaded.
    /// </summary>
    static async Task FollowCatalogue()
    {
        if (!await CatalogUpdate())
            return;
        Save.SetValue(SaveManager.Key.IsUpdatingAsset, 1);
        Save.Save();
    }

    /// <summary>Loads the server's catalogue if it has changed. If that fails, the game continues with the current one.</summary>
    /// <returns>Whether the catalogue has changed.</returns>
    static async Task<bool> CatalogUpdate()
    {
        if (Catalogue.Main is not { } catalogue)
            return false;
        try
        {
            if (!await catalogue.Start() || !await catalogue.HasUpdate())
                return false;
            await catalogue.Update();
            return true;
        }
        catch (Exception error) when (error is RemoteException or IOException)
        {
            VEMDebug.LogError($"カタログの更新に失敗しました。 {error}");
            return false;
        }
    }

    static void SaveAssetVersion(CommonRepository common) =>
        GameManager.Instance.SetAssetVersion(int.TryParse(common.pfm_data.asset_hash, out int version) ? version : 0);

    /// <summary>Whether downloads are missing, for example because the player has copied only the progress to a new computer.</summary>
    bool IsAnyMissing => Catalogue.Main?.DownloadSize(Wanted) > 0;

    /// <summary>All assets that every player needs after the tutorial.</summary>
    AssetLocation[] Wanted => [.. Locate("preload"), .. Locate(RatingLabel)];

    /// <summary>
    /// Downloads new and changed assets if <paramref name="isUpdate"/> is set. Returns false if the player doesn't agree.
    /// </summary>
    async Task<bool> UpdateCatalog(bool isUpdate) => !isUpdate || await DownLoadCheck("preload", RatingLabel, isUpdate: true);

    /// <summary>Downloads all assets with one of two labels, if the player agrees.</summary>
    /// <param name="isUpdate">
    /// Whether this is an update. The running character on the gauge is then loaded again, because it may have changed too.
    /// </param>
    /// <returns>False if the player doesn't agree. If the download fails, the client restarts.</returns>
    async Task<bool> DownLoadCheck(string commonLabel, string ratingLabel, bool isUpdate = false)
    {
        try
        {
            AssetLocation[] list = [.. Locate(commonLabel), .. Locate(ratingLabel)];
            if (list.Length == 0)
                throw new IOException("The catalogue is missing.");
            progress.Begin(Save, Catalogue.Main!.DownloadSize(list));
            ShowProgress();
            if (!await AskForDownload())
                return false;
            // Don't wait for the running character and the pages to read: they can load during the download.
            view.InitializeDownLoad(RunnerPath, isUpdate).Forget();
            OpenSubTutorial().Forget();
            await DownLoadBundles(list);
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            VEMDebug.LogError(error);
            await Fail(error is NoRoomException ? error.Message : "ダウンロード中にエラーが発生しました。");
            throw new OperationCanceledException();
        }
    }

    static IReadOnlyList<AssetLocation> Locate(string label) => Catalogue.Main?.Locate(label) ?? [];

    void ShowProgress()
    {
        model.SetByteType(progress.Unit);
        model.SetMaxValue(progress.Max);
        model.SetMaxProgress(progress.Max);
        model.SetValue(progress.Size);
        model.SetProgress(progress.Size);
    }

    async Task<bool> AskForDownload()
    {
        string text =
            $"更新データ({FormattableString.Invariant($"{model.GetMaxValue()}")}{model.GetByteType()})をダウンロードします。\nよろしいですか？\n\n\n"
            + "※Wi-Fi環境でのダウンロードを推奨します。\n※通信環境により、ダウンロードに時間がかかる場合があります。";
        return await DialogPopup("データダウンロード確認", text, TextType.NO, TextType.YES);
    }

    async Task DownLoadBundles(AssetLocation[] list)
    {
        view.SetDownLoadEnable(true);
        if (model.DownloadBgmName.Length > 0)
        {
            view.VideoStop();
            SoundManager.Instance.PlayBgm(model.DownloadBgmName, "", -1, 0).Forget();
        }
        int rate = GameLoop.Current.TargetFrameRate;
        GameLoop.Current.TargetFrameRate = FastFrames;
        try
        {
            foreach (AssetLocation[] chunk in list.DistinctBy(location => location.Bundle).Chunk(splitNum))
                await DownLoadBundle(chunk);
            model.SetProgress(progress.Max);
            model.SetValue(progress.Max);
            await Clock.NextFrame(Gone);
        }
        finally
        {
            GameLoop.Current.TargetFrameRate = rate;
        }
    }

    async Task DownLoadBundle(AssetLocation[] chunk)
    {
        Catalogue catalogue = Catalogue.Main!;
        long size = catalogue.DownloadSize(chunk);
        if (size == 0)
            return;
        if (!AssetManager.Instance.PredetermineCanDownload(size))
            throw new NoRoomException();
        BundleDownload download = catalogue.Download(chunk);
        long counted = 0;
        do
        {
            await Clock.NextFrame(Gone);
            long received = download.Progress.DownloadedBytes;
            progress.Add(received - counted);
            counted = received;
            model.SetValue(progress.Size);
            model.SetProgress(progress.Size);
        } while (download.Status == ContentStatus.Running);
        download.Release();
        if (download.Error is { } error)
            throw new IOException(error.Message, error);
    }

    /// <summary>
    /// Tells the player about a failed download, and restarts the client. The next download continues where this one has stopped.
    /// </summary>
    async Task Fail(string text)
    {
        await PopupController.HideAll();
        OnPause();
        GameManager.Instance.gameConfig.SetFixedFrameRate();
        await DialogPopup("エラー", text, TextType.CLOSE);
        HttpClient.Restart();
    }

    // Interruptions ------------------------------------------------------------------------------------------------

    void RememberProgress() => progress.Size = Save.GetFloatValue(SaveManager.Key.DownloadedSize);

    /// <summary>Stores the progress, because the program may be ended while it is paused.</summary>
    void OnPause()
    {
        Save.SetValue(SaveManager.Key.DownloadedSize, progress.Size);
        Save.Save();
    }

    void ForgetProgress() => progress.End(Save);

    sealed class NoRoomException() : IOException("ダウンロードに失敗しました。\nストレージの空き容量をご確認ください。");
}
