namespace VEM.Home;

/// <summary>The pieces in the jukebox, the one that is playing, and the one that is chosen for the home screen.</summary>
public sealed class PopupJukeboxModel : PopupModel
{
    /// <summary>The id of the character who dances to the music.</summary>
    const int Dancer = 1003001;

    static readonly string[] tabTexts = ["ALL", "ボーカル", "インスト"];

    public PopupJukeboxModel(PopupLayer layer, PopupButton[] buttons, bool autoHide)
        : base(layer, buttons, autoHide)
    {
        TabModel.SetTabsValue([.. tabTexts.Select((text, id) => new TabItemModel(id, isUnlocked: true, id == 0, text, 24, ""))]);
        SdChara.SetId(Dancer);
    }

    public TabModel TabModel { get; } = new();

    /// <summary>The rows of the selected tab.</summary>
    public ListModel SubListModel { get; } = new(CustomeEventType.Click);

    /// <summary>All pieces, in the server's order.</summary>
    public List<JukeboxMusicModel> MusicModels { get; private set; } = [];

    /// <summary>The piece that is playing; null for none.</summary>
    public JukeboxMusicModel? SelectMusic => MusicModels.Find(music => music.IsPlay);
    public PictureModel SdChara { get; } = new();

    /// <summary>The entry that is shown if nothing is playing.</summary>
    public JukeboxMusicModel NoneMusicData { get; } = new(new JukeboxMusicEntity { music_name = "曲が選択されていません" });

    /// <summary>The file name of the piece that was played last; "" if none was.</summary>
    public string PrePlayMusic { get; set; } = "";

    /// <summary>Called with the id and the file name when a piece is chosen for the home screen.</summary>
    public Action<int, string>? SelectMusicId { get; set; }

    /// <summary>Called with the id of the piece that plays from now on; 0 for silence.</summary>
    public Action<int>? PlayMusicId { get; set; }

    public void InjectData(JukeboxMusicListEntity list)
    {
        MusicModels = [.. list.music_list.Select(music => new JukeboxMusicModel(music))];
        UpdateListItemModel(JukeboxFilterType.All);
    }

    /// <summary>Fills the list with the pieces of a tab.</summary>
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

    /// <param name="musicId">The id of the piece that is playing now; 0 for none.</param>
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
