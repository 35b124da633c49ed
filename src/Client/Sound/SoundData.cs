namespace VEM.Sound;

/// <summary>Finds the built-in sounds, by name or by id.</summary>
public static partial class SoundData
{
    const string SE_PATH = "Sound/Se/";
    const string VOICE_PATH = "Sound/Voice/";
    const string BGM_PATH = "Sound/Bgm/";
    const string JINGLE_PATH = BGM_PATH;

    /// <summary>
    /// The sounds that are played by id, such as those of buttons. They are loaded with the first battle. Null for a missing one.
    /// </summary>
    public static readonly Dictionary<int, SoundClip?> loadSeData = [];

    public static SoundClip? GetSe(Se id) => GetSe(id.ToString());

    public static SoundClip? GetSe(int id)
    {
        if (loadSeData.TryGetValue(id, out SoundClip? clip))
            return clip;
        return SeTable.TryGetValue(id, out SeData? sound) ? GetSe(sound.Name) : null;
    }

    public static SoundClip? GetSe(string name) => Resources.Load<SoundClip>(SE_PATH + name);

    public static SoundClip? GetJingle(Jingle id) => GetJingle(id.ToString());

    public static SoundClip? GetJingle(string path) => Resources.Load<SoundClip>(JINGLE_PATH + path);

    public static SoundClip? GetVoice(Voice id) => GetVoice(id.ToString());

    public static SoundClip? GetVoice(string path) => Resources.Load<SoundClip>(VOICE_PATH + path);

    public static SoundClip? GetBgm(Bgm id) => GetBgm(id.ToString());

    public static SoundClip? GetBgm(string path) => Resources.Load<SoundClip>(BGM_PATH + path);

    /// <summary>Loads all sounds that are played by id, so that none must be loaded during a battle.</summary>
    public static void PreLoadSe()
    {
        foreach (SeData sound in SeTable.Values)
        {
            if (!loadSeData.ContainsKey(sound.Id))
                loadSeData.Add(sound.Id, GetSe(sound.Name));
        }
    }

    static Dictionary<int, SeData> SeTable => MasterDataManager.Existing?.SeData ?? [];
}
