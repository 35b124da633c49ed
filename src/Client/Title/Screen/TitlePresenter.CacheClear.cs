namespace VEM.Title;

// Clears the settings and the downloads. The player's progress is on the server, and isn't touched.
public sealed partial class TitlePresenter
{
    const string CacheClearTitle = "キャッシュクリア";

    const string CacheClearQuestion =
        "キャッシュデータをクリアしますか？\r\n \r\n \r\n<align=left>"
        + "・ゲームのセーブデータは削除されません。\r\n"
        + "・音量やバトル速度などの設定は、初期状態に戻ります。\r\n"
        + "・キャッシュクリアにより、エラー解消や動作が軽くなる場合があります。\r\n"
        + "・キャッシュクリア後はゲームが終了し、次回起動時にデータの再ダウンロードを行います。\r\n"
        + "・通信環境により、再ダウンロードに時間がかかる場合があります。\r\n</align>";

    /// <summary>Clears the cache and quits, if the player agrees.</summary>
    async Task CashClearAction()
    {
        if (!await DialogPopup(CacheClearTitle, CacheClearQuestion, TextType.NO, TextType.YES))
            return;
        progress.Size = 0;
        Save.DeleteAll();
        Save.Save();
        AssetMemory.UnloadUnused();
        int remaining = await AssetCacheClear();
        string result =
            remaining == 0
                ? "キャッシュデータをクリアしました。\r\nゲームを終了します。"
                : $"キャッシュデータをクリアしましたが、\r\n{remaining}個のファイルを削除できませんでした。\r\nゲームを終了します。";
        await DialogPopup(CacheClearTitle, result, TextType.CLOSE);
        Application.Quit();
    }

    /// <summary>Deletes all downloaded files.</summary>
    /// <returns>The number of files that could not be deleted.</returns>
    static Task<int> AssetCacheClear() => GameLoop.Current.Context.Outside(Task.Run(ClearCacheScript.AllCacheClear));
}
