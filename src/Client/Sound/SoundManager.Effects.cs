namespace VEM.Sound;

public sealed partial class SoundManager
{
    int currentSeChannel;

    /// <summary>The clips that a battle has loaded for its own use, by their full paths.</summary>
    public Dictionary<string, SoundClip?> battleSoundData = [];

    /// <summary>The channel that the next effect takes.</summary>
    public int CurrentSeChannel => currentSeChannel;

    public SoundClip? GetBattleAudio(string path) => battleSoundData.GetValueOrDefault(path);

    /// <param name="name">A cue, such as "SE_2003".</param>
    public void PlaySe(string name)
    {
        if ((GetBattleAudio($"{SE_PATH}{name}.ogg") ?? SoundData.GetSe(name)) is { } clip)
            StartSe(clip);
    }

    public void PlaySe(SoundData.BattleSe battleSe) => PlaySe($"SE_{(int)battleSe:D4}");

    /// <param name="id">The number of a sound in the client's own table, as buttons have it.</param>
    public void PlaySe(int id)
    {
        if (SoundData.GetSe(id) is { } clip)
            StartSe(clip);
    }

    void StartSe(SoundClip clip, bool loop = false)
    {
        AudioSource channel = Se[currentSeChannel];
        currentSeChannel = (currentSeChannel + 1) % SE_MAX;
        channel.Clip = clip;
        channel.Loop = loop;
        channel.Volume = GetSeVolume;
        channel.Play();
    }

    public int PlaySe(string name, bool isNext) => currentSeChannel;

    public void PlaySe(SoundClip clip) { }

    public Task PlaySeAsync(SoundClip clip, CancellationToken token = default) => Task.CompletedTask;

    /// <returns>The channel to stop.</returns>
    public int PlayLoopSE(string name, bool isLoop) => currentSeChannel;

    public void PlayAssetSe(string name, bool isLoop) { }

    public void StopSe(int channel) { }

    public void StopAllSe() { }

    public void AllStopSE() { }

    public void PlayJingle(SoundData.Jingle id) { }

    public void PlayJingle(SoundClip clip, CancellationToken token = default) { }

    public void StopJingle(int channel) { }

    public void AllStopJingle() { }

    public void PlayBgSe(BgSoundType soundType, string? name, int channel, bool isLoop) { }

    public void StopBgSe() { }
}
