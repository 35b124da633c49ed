namespace VEM.Home;

// The jukebox.
public sealed partial class HomePresenter
{
    void SubscribeOnClickJukebox() =>
        view
            .OnClickJukebox.Subscribe(_ =>
            {
                PlaySe("SE_2002");
                disposer.Clear();
                OpenJukeboxPopup(() => SubscribeTriggers(view)).Forget();
            })
            .AddTo(disposer);

    /// <param name="onClose">Lets the screen, or the menu, answer again.</param>
    async Task OpenJukeboxPopup(Action onClose)
    {
        disposer.Clear();
        // The popup hides it when it has its list.
        ShowLoading(true).Forget();
        (int Id, string File) request = (0, "");
        int playing = 0;
        var jukebox = new PopupJukeboxModel(PopupLayer.First, [(int)PopupJukeboxModelButtons.Close], ["SE_2004"], true)
        {
            SelectMusicId = (id, file) => request = (id, file),
            PlayMusicId = id => playing = id,
        };
        ListenTo(await PopupController.Show<PopupJukeboxPresenter>(jukebox), async _ =>
        {
            ShowLoading(true).Forget();
            if (request.Id != 0)
                await ChangeMusic(request.Id, request.File, playing);
            onClose();
            await HideLoading();
        });
    }

    /// <param name="playing">The piece that the player has tried last; 0 for silence.</param>
    async Task ChangeMusic(int id, string file, int playing)
    {
        var request = new JukeboxRequest { music_id = id };
        if (await RepositoryClient.Get<JukeboxRequest, JukeboxRequestRepository>(ApiName.JukeboxRequest, request) is null)
        {
            // What was tried stays, as home's music: other screens have to silence it.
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
