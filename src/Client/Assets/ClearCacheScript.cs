namespace VEM.Assets;

/// <summary>Deletes the downloaded files.</summary>
public static class ClearCacheScript
{
    /// <returns>The number of files that could not be deleted.</returns>
    public static int AllCacheClear()
    {
        int left = Catalogue.Main?.Cache.Clear() ?? 0;
        if (left > 0)
            VEMDebug.LogError("キャッシュクリア失敗");
        return left;
    }
}
