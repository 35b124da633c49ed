namespace VEM.Assets;

/// <summary>Asks the player what to do if content can't be downloaded.</summary>
static class ContentFailure
{
    /// <summary>Returns whether to load the asset again. The player is only asked if the connection has failed.</summary>
    public static Task<bool> IsToRetry(string path, Exception error)
    {
        VEMDebug.LogError($"アセットの参照に失敗しています！！\nPath: {path}\n{error}");
        if (!IsRemote(error))
        {
            // The asset itself is broken. Report it, and let the caller continue without it.
            Task.FromException(error).Forget();
            return Task.FromResult(false);
        }
        return Ask();
    }

    static bool IsRemote(Exception? error) => error is RemoteException || (error?.InnerException is { } cause && IsRemote(cause));

    static async Task<bool> Ask()
    {
        if (await HttpClient.IsToReconnect())
            return true;
        GameManager.Existing?.gameConfig.SetFixedFrameRate();
        return false;
    }
}
