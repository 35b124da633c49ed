namespace VEM.Sound;

/// <summary>The music that goes on from screen to screen.</summary>
public static class ScreenMusic
{
    /// <summary>Starts a piece with its intro, unless it plays already.</summary>
    public static Task Play(string id) => Play(id, $"{id}_intro", $"{id}_loop");

    /// <summary>Repeats a piece that is one file, unless it plays already.</summary>
    public static Task PlayFile(string name) => Play(name, name, loop: "");

    static async Task Play(string id, string intro, string loop)
    {
        if (FooterController.GetCurrentBgmId() == id)
            return;
        // Before it is loaded: another piece may be asked for meanwhile, and is then the one that plays.
        FooterController.SetCurrentBgmId(id);
        await SoundManager.Instance.PlayBgm(intro, loop, channel: -1, fade: 0);
    }

    /// <summary>Starts the home screen's piece, unless it plays already.</summary>
    public static Task PlayHome()
    {
        SoundManager sound = SoundManager.Instance;
        if (FooterController.GetCurrentBgmId() == sound.HomeBgmId)
            return Task.CompletedTask;
        FooterController.SetCurrentBgmId(sound.HomeBgmId);
        return sound.PlayHomeBgm();
    }

    /// <summary>Ends all music, so that the next screen starts its own.</summary>
    public static void Stop()
    {
        SoundManager.Instance.StopAllBgm();
        FooterController.SetCurrentBgmId("");
    }

    /// <summary>As <see cref="Stop"/>, but what plays fades slowly until the next piece begins, so that nobody waits in silence.</summary>
    public static void Leave()
    {
        SoundManager.Instance.FadeAllBgm();
        FooterController.SetCurrentBgmId("");
    }
}
