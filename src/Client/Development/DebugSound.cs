namespace VEM.Development;

public static class DebugSound
{
    /// <summary>Keeps the music that begins from now on silent, or not. What plays goes on as it is.</summary>
    public static void OnChangeBgmToggle(bool flag) => SoundManager.Instance.BgmVolume = flag ? 0 : 0.65f;
}
