namespace VEM.Home;

/// <summary>Lets the player choose the home screen's music.</summary>
sealed class HomeJukebox(HomePresenter home) : ActionPart(home)
{
    public async Task OpenJukeboxPopup()
    {
        (int Id, string File) request = (0, "");
        int playing = 0;
        var jukebox = new PopupJukeboxModel(PopupLayer.First, [new((int)PopupJukeboxModelButtons.Close, Se.Cancel)], autoHide: true)
        {
            SelectMusicId = (id, file) => request = (id, file),
            PlayMusicId = id => playing = id,
        };
        await Ask<PopupJukeboxPresenter>(jukebox);
        if (request.Id != 0)
            await ChangeMusic(request.Id, request.File, playing);
    }

    /// <param name="playing">The id of the piece that the player has played last in the jukebox; 0 for silence.</param>
    async Task ChangeMusic(int id, string file, int playing)
    {
        var request = new JukeboxRequest { music_id = id };
        if (await TryFetch(ApiName.JukeboxRequest, request) is null)
        {
            // The piece from the jukebox keeps playing. Treat it as the home screen's music, so that other screens stop it.
            SoundManager.Instance.SetPlayingHomeBgm(playing != 0);
            return;
        }
        if (id != playing)
        {
            SoundManager.Instance.StopHomeBgm();
            SoundManager.Instance.ReleseAllMusic();
            await SoundManager.Instance.PlayHomeBgm(file, "", 0.5f);
        }
        FooterController.SetCurrentBgmId(file);
        SoundManager.Instance.SetPlayingHomeBgm(true);
    }
}
