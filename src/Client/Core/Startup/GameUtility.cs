namespace VEM.Core;

/// <summary>Short ways to the root manager's managers; each gives null while there is no root manager.</summary>
public static class GameUtility
{
    static GameManager? Game => SingletonComponent<GameManager>.GetInstanceEnable() ? SingletonComponent<GameManager>.Instance : null;

    public static SaveManager? GetSaveManager() => Game?.SaveManager;

    public static ResourceManager? GetResourceManager() => Game?.ResourceManager;

    public static AnimationSyncController? GetAnimationSyncController() => Game?.AnimationSyncController;

    /// <summary>Plays a sound of the interface; nothing while there is no sound manager.</summary>
    public static void PlaySe(string name)
    {
        if (SingletonComponent<SoundManager>.GetInstanceEnable())
            SoundManager.Instance.PlaySe(name);
    }
}
