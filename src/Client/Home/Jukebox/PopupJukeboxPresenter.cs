namespace VEM.Home;

/// <summary>Lets the player try the game's music, and choose a piece for the home screen. Its caller acts on the choice.</summary>
public sealed class PopupJukeboxPresenter : PopupPresenterBase
{
    const float Fade = 0.5f;

    PopupJukeboxModel Jukebox => (PopupJukeboxModel)model;
    PopupJukeboxView View => (PopupJukeboxView)view;

    public override async Task<Observable<IPopupData>?> Show(int idx, SceneObject parent, bool immediately = false)
    {
        const string Path = "Assets/Prefabs/Popup/Home/Jukebox/PopupJukeboxView.prefab";
        if (await CreateView<PopupJukeboxView>(Path, parent) is not { } jukebox)
            return null;
        jukebox.Initialize(new PopupData(idx, 0), model.ButtonIds, Jukebox.SeNames);
        Jukebox.InjectData((await Fetch<JukeboxMusicListRepository>(ApiName.JukeboxMusicList)).result);
        await jukebox.UpdateView(model);
        ShowMusic();
        if (Jukebox.SelectMusic is { } music)
        {
            Jukebox.SelectMusicId?.Invoke(music.MusicId, music.MusicFileName);
            Jukebox.PlayMusicId?.Invoke(music.MusicId);
        }
        On(jukebox.OnClickList, OnClickRow);
        On(jukebox.OnClickTab, tab => OnClickTab((JukeboxFilterType)tab), Se.Select);
        return await base.Show(idx, parent, immediately);
    }

    void OnClickRow(CustomEventData touch)
    {
        JukeboxMusicModel music = ((JukeboxSubListItemModel)Jukebox.SubListModel.ListItems[touch.Id]).MusicModel;
        if (touch.Type == (int)JukeboxListButtonType.Request)
            Request(music);
        else if (music.IsPlay)
            Stop();
        else
            Play(music);
    }

    void Request(JukeboxMusicModel music)
    {
        PlaySe(Se.Decide);
        Jukebox.RequestMusic(music.MusicId);
        Jukebox.SelectMusicId?.Invoke(music.MusicId, music.MusicFileName);
        View.UpdateList(Jukebox.SubListModel);
    }

    void Stop()
    {
        PlaySe(Se.Cancel);
        SoundManager.Instance.StopHomeBgm();
        Jukebox.PlayMusic(0);
        Jukebox.PlayMusicId?.Invoke(0);
        ShowMusic();
    }

    void Play(JukeboxMusicModel music)
    {
        PlaySe(Se.Select);
        Jukebox.PlayMusic(music.MusicId);
        Jukebox.PlayMusicId?.Invoke(music.MusicId);
        ShowMusic();
        SoundManager.Instance.StopHomeBgm();
        if (Jukebox.PrePlayMusic.Length > 0)
            SoundManager.Instance.ReleseMusic(Jukebox.PrePlayMusic);
        Jukebox.PrePlayMusic = music.MusicFileName;
        // The player may go on at once: of several pieces the last one is heard.
        SoundManager.Instance.PlayMusic(music.MusicFileName, "", Fade).Forget();
    }

    void ShowMusic()
    {
        View.UpdateMusicData(Jukebox.SelectMusic ?? Jukebox.NoneMusicData, Jukebox.SelectMusic is not null);
        View.UpdateList(Jukebox.SubListModel);
    }

    void OnClickTab(JukeboxFilterType tab)
    {
        Jukebox.UpdateListItemModel(tab);
        View.UpdateTab(Jukebox.TabModel);
        View.UpdateList(Jukebox.SubListModel, isReset: true);
    }
}
