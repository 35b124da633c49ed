namespace VEM.Assets;

/// <summary>Clears what the game has downloaded.</summary>
public static class ClearCacheScript
{
    /// <returns>How many files could not be removed.</returns>
    public static int AllCacheClear()
    {
        int left = Catalogue.Main?.Cache.Clear() ?? 0;
        if (left > 0)
            VEMDebug.LogError("キャッシュクリア失敗");
        return left;
    }
}
