namespace VEM.Assets;

/// <summary>Asks the player what to do when content can't be fetched.</summary>
static class ContentFailure
{
    /// <summary>Whether the load is to be tried again. Only failures of the connection are worth a question.</summary>
    public static Task<bool> IsToRetry(string path, Exception error)
    {
        VEMDebug.LogError($"アセットの参照に失敗しています！！\nPath: {path}\n{error}");
        if (!IsRemote(error))
        {
            // The asset itself is wrong. Its caller goes on without it, and the log says why.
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
