namespace VEM.Assets;

/// <summary>Clears what the game has downloaded.</summary>
public static class ClearCacheScript
{
    public static void AllCacheClear()
    {
        try
        {
            Catalogue.Main?.Cache.Clear();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            VEMDebug.LogError("キャッシュクリア失敗");
        }
    }
}
