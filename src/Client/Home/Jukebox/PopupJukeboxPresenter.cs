namespace VEM.Home;

/// <summary>
/// Lets the player listen to the game's music, and choose a piece for the home screen. The caller carries out the choice.
/// </summary>
public sealed class PopupJukeboxPresenter()
    : PopupPresenterBase<PopupJukeboxModel, PopupJukeboxView>("Assets/Prefabs/Popup/Home/Jukebox/PopupJukeboxView.prefab")
{
    const float Fade = 0.5f;

    protected override async Task Setup(PopupJukeboxModel model, PopupJukeboxView jukebox)
    {
        model.InjectData((await Fetch<JukeboxMusicListRepository>(ApiName.JukeboxMusicList)).result);
        await jukebox.UpdateView(model);
        ShowMusic();
        if (model.SelectMusic is { } music)
        {
            model.SelectMusicId?.Invoke(music.MusicId, music.MusicFileName);
            model.PlayMusicId?.Invoke(music.MusicId);
        }
        On(jukebox.OnClickList.WithoutDoubles(), OnClickRow);
        On(jukebox.OnClickTab, tab => OnClickTab((JukeboxFilterType)tab), Se.Select);
    }

    void OnClickRow(CustomEventData touch)
    {
        JukeboxMusicModel music = ((JukeboxSubListItemModel)model.SubListModel.ListItems[touch.Id]).MusicModel;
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
        model.RequestMusic(music.MusicId);
        model.SelectMusicId?.Invoke(music.MusicId, music.MusicFileName);
        view.UpdateList(model.SubListModel);
    }

    void Stop()
    {
        PlaySe(Se.Cancel);
        SoundManager.Instance.StopHomeBgm();
        model.PlayMusic(0);
        model.PlayMusicId?.Invoke(0);
        ShowMusic();
    }

    void Play(JukeboxMusicModel music)
    {
        PlaySe(Se.Select);
        model.PlayMusic(music.MusicId);
        model.PlayMusicId?.Invoke(music.MusicId);
        ShowMusic();
        SoundManager.Instance.StopHomeBgm();
        if (model.PrePlayMusic.Length > 0)
            SoundManager.Instance.ReleseMusic(model.PrePlayMusic);
        model.PrePlayMusic = music.MusicFileName;
        // Don't wait for the music: the player can choose another piece meanwhile, and the last choice wins.
        SoundManager.Instance.PlayMusic(music.MusicFileName, "", Fade).Forget();
    }

    void ShowMusic()
    {
        view.UpdateMusicData(model.SelectMusic ?? model.NoneMusicData, model.SelectMusic is not null);
        view.UpdateList(model.SubListModel);
    }

    void OnClickTab(JukeboxFilterType tab)
    {
        model.UpdateListItemModel(tab);
        view.UpdateTab(model.TabModel);
        view.UpdateList(model.SubListModel, isReset: true);
    }
}
