namespace VEM.Sound;

/// <summary>
/// Plays all sounds of the game. Each kind of sound has its own pool of channels. A channel takes over the volume of its pool when a sound
/// starts, or when that volume is changed.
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

    /// <summary>Three pairs of channels. In each pair, the first channel plays the intro, and then the second one the loop.</summary>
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

    /// <summary>Sets all volumes as the player's settings say, even for sounds that are playing.</summary>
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

    /// <summary>Sets the volume of the whole game. Music and background sounds only change when they start the next time.</summary>
    public void SetMasterVolume(float volume)
    {
        MasterVolume = volume;
        SetSeVolume(SeVolume, -1);
        SetJingleVolume(SeVolume, -1);
        SetVoiceVolume(VoiceVolume);
    }

    /// <param name="channel">Not used: all sound effects have the same volume.</param>
    public void SetSeVolume(float volume, int channel)
    {
        SeVolume = volume;
        SetVolume(Se, GetSeVolume);
    }

    /// <param name="channel">The channel to change; -1 for all.</param>
    public void SetJingleVolume(float volume, int channel)
    {
        JingleVolume = volume;
        SetVolume(Jingle, volume, channel);
    }

    /// <param name="channel">The channels whose music changes immediately. Other music changes when it starts the next time.</param>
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

    /// <param name="channel">The channel to change; -1 for all.</param>
    public void SetBgVoiceVolume(float volume, int channel)
    {
        BgVoiceVolume = volume;
        SetVolume(BgVoice, volume, channel);
    }

    /// <param name="channel">The channel to change; -1 for all.</param>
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
