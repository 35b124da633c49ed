namespace VEM.Sound;

public sealed partial class SoundManager
{
    const float BgVoiceBelowSpeech = 0.05f;

    /// <summary>The name of the scenario voice that was started last.</summary>
    string? voiceFileName;

    /// <summary>Whether a voice of a scenario was started and has not been stopped.</summary>
    public bool PlayVocie { get; private set; }

    // Characters ---------------------------------------------------------------------------------------------------

    /// <param name="id">The line, as a value of <see cref="SoundData.Voice"/>.</param>
    /// <param name="OnPlayCompleted">
    /// Called when the voice has ended, even if the game is paused. Called immediately if there is no such voice.
    /// </param>
    public void PlayVoice(int id, int unitId, int channel, Action? OnPlayCompleted = null) =>
        SpeakAndTell(id, unitId, channel, OnPlayCompleted).Forget();

    async Task SpeakAndTell(int id, int unitId, int channel, Action? OnPlayCompleted)
    {
        if (StopForVoice(channel) && PathOf(id, unitId) is { } path && await Speak(channel, path) && OnPlayCompleted is not null)
            await Clock.DelayReal(TimeSpan.FromSeconds(Voice[channel].Clip!.Length)).IsCanceled();
        OnPlayCompleted?.Invoke();
    }

    public void PlayVoice(int unitId, string voiceName, int channel) => Speak(channel, PathOf(unitId, voiceName)).Forget();

    public void PlayVoice(SoundClip clip, int channel) => Voice[channel].Play(clip, GetVoiceVolume);

    /// <summary>Plays a voice by its full name, such as "vo_c1003001_0044".</summary>
    public void PlayVoice(string name, int channel)
    {
        Voice[channel].Stop();
        string folder = name.StartsWith("vo_c", StringComparison.Ordinal) && name.Length >= 11 ? name[4..11] + "/" : "";
        if (SoundData.GetVoice(folder + name) is { } clip)
            PlayVoice(clip, channel);
        else
            Speak(channel, $"{VOICE_PATH}{folder}{name}.ogg").Forget();
    }

    /// <summary>Plays a voice. The task ends when the channel is silent again. Cancelling it ends only the wait, not the voice.</summary>
    public Task PlayVoiceAsync(SoundClip clip, int channel, CancellationToken token = default)
    {
        PlayVoice(clip, channel);
        return Voice[channel].WhenSilent(token);
    }

    /// <inheritdoc cref="PlayVoiceAsync(SoundClip, int, CancellationToken)"/>
    public Task PlayVoiceAsync(int unitId, string voiceName, int channel, CancellationToken token = default) =>
        SpeakToEnd(channel, PathOf(unitId, voiceName), token);

    /// <inheritdoc cref="PlayVoiceAsync(SoundClip, int, CancellationToken)"/>
    /// <param name="id">The line, as a value of <see cref="SoundData.Voice"/>.</param>
    public Task PlayVoiceAsync(int id, int unitId, int channel, CancellationToken token = default) =>
        StopForVoice(channel) && PathOf(id, unitId) is { } path ? SpeakToEnd(channel, path, token) : Task.CompletedTask;

    async Task SpeakToEnd(int channel, string path, CancellationToken token)
    {
        if (await Speak(channel, path, token))
            await Voice[channel].WhenSilent(token);
        token.ThrowIfCancellationRequested();
    }

    /// <returns>Whether the voice has started.</returns>
    async Task<bool> Speak(int channel, string path, CancellationToken unwanted = default)
    {
        SoundChannel voice = Voice[channel];
        if (GetBattleAudio(path) is { } clip)
            voice.Play(clip, GetVoiceVolume);
        else if (await voice.Load(path) && !unwanted.IsCancellationRequested)
            voice.Play(GetVoiceVolume);
        else
            return false;
        return true;
    }

    bool StopForVoice(int channel)
    {
        if ((uint)channel >= VOICE_MAX)
        {
            VEMDebug.LogError($"存在しないボイスのチャンネルを指定しています  channel = {channel}");
            return false;
        }
        Voice[channel].Stop();
        return true;
    }

    static string PathOf(int unitId, string voiceName) => $"{VOICE_PATH}{unitId}/{voiceName}.ogg";

    /// <returns>The path of the voice; null if the unit doesn't speak.</returns>
    public static string? PathOf(int id, int unitId)
    {
        char kind = (unitId / 1_000_000) switch
        {
            1 => 'c',
            2 => 'f',
            3 => 'm',
            _ => '\0',
        };
        return kind == 0 ? null : PathOf(unitId, $"vo_{kind}{unitId}_{id:0000}");
    }

    // Scenarios ----------------------------------------------------------------------------------------------------

    /// <param name="name">The name of the voice. Null only stops the channel.</param>
    /// <param name="isPath">Whether the name is the path of the voice in the game's content.</param>
    public void AdvPlayVoice(string? name, bool isPath, int channel)
    {
        if (StopForVoice(channel) && !string.IsNullOrEmpty(name))
            SpeakLine(name, isPath ? $"Assets/{name}" : $"{VOICE_PATH}{name}.ogg", channel).Forget();
    }

    async Task SpeakLine(string name, string path, int channel)
    {
        VEMDebug.Log($"<color=#ffff00> *** path *** </color> = {path}");
        if (!await Speak(channel, path))
            return;
        voiceFileName = name;
        PlayVocie = true;
    }

    public bool IsPlayVoice(int channel) => Voice[channel].IsPlaying;

    /// <param name="channel">Not used: only one name is stored for all channels.</param>
    public bool IsVoiceFileName(string? fileName, int channel) => fileName is not null && fileName == voiceFileName;

    public void FileNameEnpty() => voiceFileName = null;

    public void StopVoice(int channel)
    {
        Voice[channel].Stop();
        PlayVocie = false;
        VEMDebug.Log($" [ADV] Engine ボイス停止 ={PlayVocie}");
    }

    public void StopAll()
    {
        Stop(Voice);
        PlayVocie = false;
        VEMDebug.Log($" [ADV] Engine 全停止 ={PlayVocie}");
    }

    public void AllStopVoice() => Stop(Voice);

    // Background voices --------------------------------------------------------------------------------------------

    /// <param name="name">The name of the voice. Null only stops the channel.</param>
    public void PlayBgVoice(BgSoundType soundType, string? name, int channel, bool isLoop)
    {
        string? path = soundType switch
        {
            BgSoundType.VoConfig => $"{BG_VOICE_PATH}{name}.ogg",
            BgSoundType.BgVoice => $"Assets/{name}",
            _ => null,
        };
        PlayBehind("VOICE", BgVoice, channel, name, path, () => GetBgVoiceVolume, isLoop);
    }

    public void StopBgVoice()
    {
        VEMDebug.Log("BgVoice停止");
        Stop(BgVoice);
    }

    /// <summary>Lowers the volume of the background voices because a character speaks, or restores it.</summary>
    public void BgvVolumeAdjust(bool isVolume)
    {
        float volume = isVolume ? Math.Min(GetBgVoiceVolume, BgVoiceBelowSpeech) : GetBgVoiceVolume;
        foreach (SoundChannel channel in BgVoice)
        {
            if (channel.Clip is not null)
                channel.Volume = volume;
        }
    }
}
