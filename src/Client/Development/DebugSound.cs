namespace VEM.Development;

public static class DebugSound
{
    /// <summary>Mutes the music, or restores its volume. This takes effect when the next piece starts.</summary>
    public static void OnChangeBgmToggle(bool flag) => SoundManager.Instance.BgmVolume = flag ? 0 : 0.65f;
}
