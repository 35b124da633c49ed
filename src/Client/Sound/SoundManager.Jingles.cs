namespace VEM.Sound;

// Jingles. While one is playing, all music is quieter.
public sealed partial class SoundManager
{
    const float BgmDuckingVolume = 0.6f;

    bool isJinglePlaying;
    int jingleTurn;

    /// <summary>The volume of music that isn't fading.</summary>
    float MusicLevel => GetBgmVolume * (isJinglePlaying ? BgmDuckingVolume : 1);

    void SetMusicLevel()
    {
        foreach (MusicPair pair in pairs)
            pair.SetLevel(MusicLevel);
    }

    public void PlayJingle(SoundData.Jingle id)
    {
        if (SoundData.GetJingle(id) is { } clip)
            PlayJingle(clip);
    }

    /// <param name="token">Ends the wait for the jingle's end, and restores the music's volume.</param>
    public void PlayJingle(SoundClip clip, CancellationToken token = default)
    {
        Jingle[0].Play(clip, Jingle[0].Volume);
        JinglePlaying(token).Forget();
    }

    /// <summary>Lowers the volume of the music until the jingle has ended.</summary>
    public async Task JinglePlaying(CancellationToken token = default)
    {
        int turn = ++jingleTurn;
        isJinglePlaying = true;
        SetMusicLevel();
        await Clock.Until(() => turn != jingleTurn || !Jingle[0].IsPlaying, token).IsCanceled();
        if (turn != jingleTurn)
            return;
        isJinglePlaying = false;
        SetMusicLevel();
    }

    public void StopJingle(int channel)
    {
        if (channel < 0)
            return;
        Jingle[channel].Stop();
        VEMDebug.Log("ジングル停止");
    }

    public void AllStopJingle()
    {
        foreach (SoundChannel channel in Jingle)
        {
            channel.Stop();
            channel.Loop = false;
            channel.Take(null);
        }
    }
}
