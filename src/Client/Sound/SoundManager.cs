namespace VEM.Sound;

/// <summary>
/// Plays every sound of the game, on one pool of channels for each kind. A channel takes its pool's volume when something
/// starts on it, and keeps it until the next start or change of volume.
/// </summary>
public sealed partial class SoundManager : SingletonComponent<SoundManager>
{
    public const string SOUND_PATH = "Assets/AssetBundles/Sound/Bgm/";
    public const string SE_PATH = "Assets/AssetBundles/Sound/Se/";
    public const string VOICE_PATH = "Assets/AssetBundles/Sound/Voice/";
    public const string BG_VOICE_PATH = "Assets/AssetBundles/Sound/BgVoice/";
    public const string BG_SE_PATH = "Assets/AssetBundles/Sound/BgSe/";

    const int SE_MAX = 16;
    const int JINGLE_MAX = 4;
    const int BGM_MAX = 6;
    const int VOICE_MAX = 10;
    const int BG_VOICE_MAX = 2;
    const int BG_SE_MAX = 2;

    public SoundChannel[] Se { get; set; } = [];
    public SoundChannel[] Jingle { get; set; } = [];

    /// <summary>Three pairs: on each the second channel goes on with the loop where the first one's intro ends.</summary>
    public SoundChannel[] Bgm { get; set; } = [];
    public SoundChannel[] Voice { get; set; } = [];
    public SoundChannel[] BgVoice { get; set; } = [];
    public SoundChannel[] BgSe { get; set; } = [];

    public float MasterVolume { get; set; } = 1;
    public float SeVolume { get; set; } = 0.55f;
    public float BgmVolume { get; set; } = 0.65f;
    public float VoiceVolume { get; set; } = 1;
    public float JingleVolume { get; set; } = 0.55f;
    public float BgVoiceVolume { get; set; } = 0.55f;
    public float BgSeVolume { get; set; } = 0.55f;

    public float GetSeVolume => SeVolume * MasterVolume;
    public float GetJingleVolume => JingleVolume * MasterVolume;
    public float GetBgmVolume => BgmVolume * MasterVolume;
    public float GetVoiceVolume => VoiceVolume * MasterVolume;
    public float GetBgVoiceVolume => BgVoiceVolume * MasterVolume;
    public float GetBgSeVolume => BgSeVolume * MasterVolume;

    protected override void Awake()
    {
        if (!CheckInstance())
        {
            Destroy();
            return;
        }
        Se = Channels("se", SE_MAX, GetSeVolume);
        Jingle = Channels("jingle", JINGLE_MAX, GetJingleVolume);
        Bgm = Channels("bgm", BGM_MAX, GetBgmVolume);
        Voice = Channels("voice", VOICE_MAX, GetVoiceVolume);
        BgVoice = Channels("BgVoice", BG_VOICE_MAX, GetBgVoiceVolume);
        BgSe = Channels("BgSe", BG_SE_MAX, GetBgSeVolume);
        foreach (SoundChannel channel in Bgm)
        {
            channel.UseForMusic();
            (channel.Volume, channel.FadeOut) = (GetBgmVolume, MusicFadeOut);
        }
        pairs = [new(Bgm[0], Bgm[1]), new(Bgm[2], Bgm[3]), new(Bgm[4], Bgm[5])];
        ApplySettings();
    }

    SoundChannel[] Channels(string name, int count, float volume)
    {
        var channels = new SoundChannel[count];
        for (int i = 0; i < count; i++)
        {
            channels[i] = new SceneObject(name + (i + 1), Object).Add<SoundChannel>();
            channels[i].Volume = volume;
        }
        return channels;
    }

    // Volumes ------------------------------------------------------------------------------------------------------

    /// <summary>Takes all volumes from the settings, also for what plays now.</summary>
    public void ApplySettings()
    {
        BgmVolume = Stored(SaveManager.Key.Config_Bgm, SaveManager.Key.Config_Bgm_mute);
        SetMusicLevel();
        SetSeVolume(Stored(SaveManager.Key.Config_Se, SaveManager.Key.Config_Se_mute), -1);
        SetVoiceVolume(Stored(SaveManager.Key.Config_Voice, SaveManager.Key.Config_Voice_mute));
        SetBgVoiceVolume(Stored(SaveManager.Key.Config_BgVoice, SaveManager.Key.Config_BgVoice_mute), -1);
        SetBgSeVolume(Stored(SaveManager.Key.Config_HSceneSe, SaveManager.Key.Config_HSceneSe_mute), -1);
    }

    static float Stored(SaveManager.Key volume, SaveManager.Key mute) =>
        PopupConfigUtility.GetConfigValue(mute) == 1 ? 0 : PopupConfigUtility.GetConfigNomalizeValue(volume);

    /// <summary>Music and the sounds behind scenes follow with their next start.</summary>
    public void SetMasterVolume(float volume)
    {
        MasterVolume = volume;
        SetSeVolume(SeVolume, -1);
        SetJingleVolume(SeVolume, -1);
        SetVoiceVolume(VoiceVolume);
    }

    /// <param name="channel">Makes no difference: effects are all equally loud.</param>
    public void SetSeVolume(float volume, int channel)
    {
        SeVolume = volume;
        SetVolume(Se, GetSeVolume);
    }

    /// <param name="channel">-1 for all.</param>
    public void SetJingleVolume(float volume, int channel)
    {
        JingleVolume = volume;
        SetVolume(Jingle, volume, channel);
    }

    /// <param name="channel">The channels whose music changes at once; other music does so when it starts.</param>
    public void SetBgmVolume(float volume, int[]? channel)
    {
        BgmVolume = volume;
        foreach (int each in channel ?? [])
            Pair(each).SetLevel(MusicLevel);
    }

    public void SetVoiceVolume(float volume)
    {
        VoiceVolume = volume;
        SetVolume(Voice, GetVoiceVolume);
    }

    /// <param name="channel">-1 for all.</param>
    public void SetBgVoiceVolume(float volume, int channel)
    {
        BgVoiceVolume = volume;
        SetVolume(BgVoice, volume, channel);
    }

    /// <param name="channel">-1 for all.</param>
    public void SetBgSeVolume(float volume, int channel)
    {
        BgSeVolume = volume;
        SetVolume(BgSe, volume, channel);
    }

    static void SetVolume(SoundChannel[] pool, float volume, int channel = -1)
    {
        for (int i = 0; i < pool.Length; i++)
        {
            if (channel < 0 || i == channel)
                pool[i].Volume = volume;
        }
    }
}
