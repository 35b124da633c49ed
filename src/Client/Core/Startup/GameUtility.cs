namespace VEM.Core;

/// <summary>
/// Shortcuts to the managers in <see cref="GameManager"/>. They do nothing or return null if the manager doesn't exist yet.
/// </summary>
public static class GameUtility
{
    public static SaveManager? GetSaveManager() => GameManager.Existing?.SaveManager;

    public static ResourceManager? GetResourceManager() => GameManager.Existing?.ResourceManager;

    public static AnimationSyncController? GetAnimationSyncController() => GameManager.Existing?.AnimationSyncController;

    /// <summary>Plays a sound of the interface, if there is a sound manager.</summary>
    public static void PlaySe(string name) => SoundManager.Existing?.PlaySe(name);

    /// <summary>Repeats a sound until the result is disposed of.</summary>
    public static IDisposable? LoopSe(string name) =>
        SoundManager.Existing is { } sounds ? Disposable.Create(sounds.PlayLoopSE(name, isLoop: true), sounds.StopSe) : null;
}
