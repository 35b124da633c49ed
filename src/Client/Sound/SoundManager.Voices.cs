namespace VEM.Sound;

public sealed partial class SoundManager
{
    /// <summary>Whether a scenario's voice was started and not stopped.</summary>
    public bool PlayVocie { get; private set; }

    public void PlayVoice(int id, int unitId, int channel, Action? OnPlayCompleted = null) { }

    public void PlayVoice(int unitId, string voiceName, int channel) { }

    public void PlayVoice(SoundClip clip, int channel) { }

    public void PlayVoice(string name, int channel) { }

    public Task PlayVoiceAsync(SoundClip clip, int channel, CancellationToken token = default) => Task.CompletedTask;

    public Task PlayVoiceAsync(int unitId, string voiceName, int channel, CancellationToken token = default) => Task.CompletedTask;

    public Task PlayVoiceAsync(int id, int unitId, int channel, CancellationToken token = default) => Task.CompletedTask;

    public void AdvPlayVoice(string? name, bool isPath, int channel) { }

    public bool IsPlayVoice(int channel) => Voice[channel].IsPlaying;

    public bool IsVoiceFileName(string? fileName, int channel) => false;

    public void FileNameEnpty() { }

    public void StopVoice(int channel) { }

    public void StopAll() { }

    public void AllStopVoice() { }

    public void PlayBgVoice(BgSoundType soundType, string? name, int channel, bool isLoop) { }

    public void StopBgVoice() { }

    public void BgvVolumeAdjust(bool isVolume) { }
}
