namespace VEM.Core;

/// <summary>Short ways to the root manager's managers; each gives null while there is no root manager.</summary>
public static class GameUtility
{
    public static SaveManager? GetSaveManager() => GameManager.Existing?.SaveManager;

    public static ResourceManager? GetResourceManager() => GameManager.Existing?.ResourceManager;

    public static AnimationSyncController? GetAnimationSyncController() => GameManager.Existing?.AnimationSyncController;

    /// <summary>Plays a sound of the interface; nothing while there is no sound manager.</summary>
    public static void PlaySe(string name) => SoundManager.Existing?.PlaySe(name);

    /// <summary>Repeats a sound until the result is disposed.</summary>
    public static IDisposable? LoopSe(string name) =>
        SoundManager.Existing is { } sounds ? Disposable.Create(sounds.PlayLoopSE(name, isLoop: true), sounds.StopSe) : null;
}
