using VEM.Novel;

namespace VEM.Story;

/// <summary>Plays the sounds of scenarios on the game's channels.</summary>
sealed class ScenarioSounds : IScenarioSounds
{
    const int VoiceChannel = 0;
    const int BehindChannel = 0;

    /// <summary>The channel of the looping sound effect; null for none.</summary>
    int? loopChannel;
    SoundInfo? playing;

    static SoundManager Sound => SoundManager.Instance;

    /// <summary>
    /// Whether a voice is playing or still loading. Loading counts too: at the highest speed, the text would otherwise disappear before its
    /// voice starts.
    /// </summary>
    public bool IsPlayingVoice => Sound.IsPlayVoice(VoiceChannel) || Sound.Voice[VoiceChannel].IsLoading;
    public float MovieVolume => Sound.GetBgmVolume;

    /// <summary>
    /// Plays music. If the same piece is already playing, it continues. Another piece fades out while the new one starts.
    /// </summary>
    public void PlayMusic(SoundInfo music, float fade)
    {
        if (music == playing)
            return;
        StopMusic(fade);
        playing = music;
        var other = Sound.currentBgmChannel == SoundManager.BgmChannel.Bgm1 ? SoundManager.BgmChannel.Bgm2 : SoundManager.BgmChannel.Bgm1;
        Sound.PlayBgm(Cue(music.FileName), Cue(music.LoopFileName), (int)other, fade).Forget();
    }

    public void StopMusic(float fade)
    {
        playing = null;
        Sound.StopBgm(channel: -1, fade);
    }

    public void PlayEffect(string fileName, bool loop)
    {
        if (!loop)
        {
            Sound.PlaySe(Cue(fileName));
            return;
        }
        StopEffects(onlyLoop: true);
        loopChannel = Sound.PlayLoopSE(Cue(fileName), isLoop: true);
    }

    public void StopEffects(bool onlyLoop)
    {
        if (!onlyLoop)
            Sound.StopAllSe();
        else if (loopChannel is { } channel)
            Sound.StopSe(channel);
        loopChannel = null;
    }

    public void PlayAmbience(string fileName) => Sound.PlayBgSe(BgSoundType.BgSe, Cue(fileName), BehindChannel, isLoop: true);

    public void StopAmbience()
    {
        Sound.StopBgSe();
        Sound.StopBgVoice();
    }

    public void PlayVoice(string fileName, bool isBehind)
    {
        string path = $"AssetBundles/{fileName}";
        if (isBehind)
            Sound.PlayBgVoice(BgSoundType.BgVoice, path, BehindChannel, isLoop: true);
        else
            Sound.AdvPlayVoice(path, isPath: true, VoiceChannel);
    }

    public void StopVoice() => Sound.AdvPlayVoice(null, isPath: true, VoiceChannel);

    static string Cue(string fileName) => Path.GetFileNameWithoutExtension(fileName);
}
