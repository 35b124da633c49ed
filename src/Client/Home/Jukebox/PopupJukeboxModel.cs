namespace VEM.Home;

/// <summary>The pieces that the jukebox can play, which of them plays, and which is to be the home screen's music.</summary>
public sealed class PopupJukeboxModel : PopupModel
{
    /// <summary>Who dances to the music.</summary>
    const int Dancer = 1003001;

    static readonly string[] tabTexts = ["ALL", "ボーカル", "インスト"];

    public PopupJukeboxModel(PopupLayer layer, PopupButton[] buttons, bool autoHide)
        : base(layer, buttons, autoHide)
    {
        TabModel.SetTabsValue([.. tabTexts.Select((text, id) => new TabItemModel(id, isUnlocked: true, id == 0, text, 24, ""))]);
        SdChara.SetId(Dancer);
    }

    public TabModel TabModel { get; } = new();

    /// <summary>The rows of the present tab.</summary>
    public ListModel SubListModel { get; } = new(CustomeEventType.Click);

    /// <summary>In the server's order.</summary>
    public List<JukeboxMusicModel> MusicModels { get; private set; } = [];

    /// <summary>Null while it is silent.</summary>
    public JukeboxMusicModel? SelectMusic => MusicModels.Find(music => music.IsPlay);
    public PictureModel SdChara { get; } = new();

    /// <summary>Shown while nothing plays.</summary>
    public JukeboxMusicModel NoneMusicData { get; } = new(new JukeboxMusicEntity { music_name = "曲が選択されていません" });

    /// <summary>The piece that was tried last; "" before the first.</summary>
    public string PrePlayMusic { get; set; } = "";

    /// <summary>Hears the id and the file of each requested piece.</summary>
    public Action<int, string>? SelectMusicId { get; set; }

    /// <summary>Hears the id of what plays from now on; 0 for silence.</summary>
    public Action<int>? PlayMusicId { get; set; }

    public void InjectData(JukeboxMusicListEntity list)
    {
        MusicModels = [.. list.music_list.Select(music => new JukeboxMusicModel(music))];
        UpdateListItemModel(JukeboxFilterType.All);
    }

    /// <summary>Shows the pieces of a tab.</summary>
    public void UpdateListItemModel(JukeboxFilterType type)
    {
        TabModel.SetSelectedTabValue((int)type);
        IEnumerable<JukeboxMusicModel> shown = type switch
        {
            JukeboxFilterType.vocal => MusicModels.Where(music => music.MusicType == JukeboxMusicType.vocal),
            JukeboxFilterType.Inst => MusicModels.Where(music => music.MusicType == JukeboxMusicType.Inst),
            _ => MusicModels,
        };
        SubListModel.SetListItems([.. shown.Select((music, i) => new JukeboxSubListItemModel(i, music))]);
    }

    /// <param name="musicId">0 for silence.</param>
    public void PlayMusic(int musicId)
    {
        foreach (JukeboxMusicModel music in MusicModels)
            music.IsPlay = music.MusicId == musicId;
    }

    public void RequestMusic(int musicId)
    {
        foreach (JukeboxMusicModel music in MusicModels)
            music.IsRequest = music.MusicId == musicId;
    }
}
