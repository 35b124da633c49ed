namespace VEM.Sound;

/// <summary>The music that continues from screen to screen.</summary>
public static class ScreenMusic
{
    /// <summary>Plays a piece that consists of an intro and a loop. Does nothing if it is already playing.</summary>
    public static Task Play(string id) => Play(id, $"{id}_intro", $"{id}_loop");

    /// <summary>Plays a piece that consists of one file in a loop. Does nothing if it is already playing.</summary>
    public static Task PlayFile(string name) => Play(name, name, loop: "");

    static async Task Play(string id, string intro, string loop)
    {
        if (FooterController.GetCurrentBgmId() == id)
            return;
        // Set the id before loading. Set afterwards, it could overwrite the id of a piece that was requested meanwhile.
        FooterController.SetCurrentBgmId(id);
        await SoundManager.Instance.PlayBgm(intro, loop, channel: -1, fade: 0);
    }

    /// <summary>Plays the home screen's music. Does nothing if it is already playing.</summary>
    public static Task PlayHome()
    {
        SoundManager sound = SoundManager.Instance;
        if (FooterController.GetCurrentBgmId() == sound.HomeBgmId)
            return Task.CompletedTask;
        FooterController.SetCurrentBgmId(sound.HomeBgmId);
        return sound.PlayHomeBgm();
    }

    /// <summary>Stops all music, so that the next screen starts its own.</summary>
    public static void Stop()
    {
        SoundManager.Instance.StopAllBgm();
        FooterController.SetCurrentBgmId("");
    }

    /// <summary>
    /// Fades out all music slowly until the next piece begins, so that there is no silence. The next screen starts its own music.
    /// </summary>
    public static void Leave()
    {
        SoundManager.Instance.FadeAllBgm();
        FooterController.SetCurrentBgmId("");
    }
}
