namespace VEM.Sound;

public sealed partial class SoundManager
{
    /// <summary>The clips that were loaded for a battle, by their full paths. Null for a clip that is still loading.</summary>
    public readonly Dictionary<string, SoundClip?> battleSoundData = [];

    /// <summary>The channel for the next sound effect. All channels are used in turn, so a new sound replaces the oldest one.</summary>
    public int CurrentSeChannel { get; private set; }

    public SoundClip? GetBattleAudio(string path) => battleSoundData.GetValueOrDefault(path);

    /// <param name="name">The name of the sound, such as "SE_2003".</param>
    public void PlaySe(string name)
    {
        if ((GetBattleAudio($"{SE_PATH}{name}.ogg") ?? SoundData.GetSe(name)) is { } clip)
            NextSe().Play(clip, GetSeVolume);
        else
            PlayAssetSe(name, isLoop: false);
    }

    public void PlaySe(SoundData.BattleSe battleSe) => PlaySe($"SE_{(int)battleSe:D4}");

    /// <param name="id">The id of a sound in the client's own table, such as the sound of a button.</param>
    public void PlaySe(int id)
    {
        if (SoundData.GetSe(id) is { } clip)
            NextSe().Play(clip, GetSeVolume);
    }

    /// <returns>The channel of the sound or, with <paramref name="isNext"/>, that of the next sound.</returns>
    public int PlaySe(string name, bool isNext)
    {
        int channel = Play(name, loopBuiltIn: false, loopDownloaded: false);
        return isNext ? CurrentSeChannel : channel;
    }

    /// <summary>Repeats a sound until its channel is stopped.</summary>
    /// <param name="isLoop">Whether to repeat the sound if it is a downloaded one. Built-in sounds are always repeated.</param>
    /// <returns>The channel, to be passed to <see cref="StopSe"/>.</returns>
    public int PlayLoopSE(string name, bool isLoop) => Play(name, loopBuiltIn: true, loopDownloaded: isLoop);

    int Play(string name, bool loopBuiltIn, bool loopDownloaded)
    {
        int channel = CurrentSeChannel;
        if (SoundData.GetSe(name) is { } clip)
            NextSe().Play(clip, GetSeVolume, loopBuiltIn);
        else
            PlayAssetSe(name, loopDownloaded);
        return channel;
    }

    /// <summary>
    /// Plays a downloaded sound. Its channel is already reserved while it loads, so that it can be stopped before it starts.
    /// </summary>
    public void PlayAssetSe(string name, bool isLoop) => PlayAsset(NextSe(), $"{SE_PATH}{name}.ogg", () => GetSeVolume, isLoop).Forget();

    static async Task PlayAsset(SoundChannel channel, string path, Func<float> volume, bool loop = false)
    {
        if (await channel.Load(path))
            channel.Play(volume(), loop);
    }

    /// <summary>Plays a clip, if possible on a channel that is free.</summary>
    public void PlaySe(SoundClip clip)
    {
        for (int i = 0; i < SE_MAX && Se[CurrentSeChannel].IsPlaying; i++)
            NextSe();
        NextSe().Play(clip, GetSeVolume);
    }

    /// <summary>Plays a clip. The task ends when the sound does. Cancelling it ends only the wait, not the sound.</summary>
    public Task PlaySeAsync(SoundClip clip, CancellationToken token = default)
    {
        SoundChannel channel = NextSe();
        channel.Play(clip, GetSeVolume);
        return channel.WhenSilent(token);
    }

    SoundChannel NextSe()
    {
        SoundChannel channel = Se[CurrentSeChannel];
        CurrentSeChannel = (CurrentSeChannel + 1) % SE_MAX;
        return channel;
    }

    /// <param name="channel">The channel to stop; -1 for the one that the next sound will use.</param>
    public void StopSe(int channel) => Se[channel == -1 ? CurrentSeChannel : channel].Stop();

    public void StopAllSe() => Stop(Se);

    public void AllStopSE() => Stop(Se);

    static void Stop(SoundChannel[] pool)
    {
        foreach (SoundChannel channel in pool)
            channel.Stop();
    }

    // Background sounds --------------------------------------------------------------------------------------------

    /// <param name="name">The name of the sound. Null only stops the channel.</param>
    public void PlayBgSe(BgSoundType soundType, string? name, int channel, bool isLoop)
    {
        string? path = soundType is BgSoundType.BgSe or BgSoundType.SeConfig ? $"{BG_SE_PATH}{name}.ogg" : null;
        PlayBehind("SE", BgSe, channel, name, path, () => GetBgSeVolume, isLoop);
    }

    static void PlayBehind(string kind, SoundChannel[] pool, int channel, string? name, string? path, Func<float> volume, bool isLoop)
    {
        if ((uint)channel >= (uint)pool.Length)
        {
            VEMDebug.LogError($"存在しないチャンネルを指定しています  channel = {channel}");
            return;
        }
        pool[channel].Stop();
        if (string.IsNullOrEmpty(name) || path is null)
            return;
        VEMDebug.Log($"<color=#ffff00> *** BG {kind} path *** </color> = {path}");
        PlayAsset(pool[channel], path, volume, isLoop).Forget();
    }

    public void StopBgSe()
    {
        VEMDebug.Log("BgSe停止");
        Stop(BgSe);
    }
}
