namespace VEM.Engine;

/// <summary>What a source asks of the mixer.</summary>
enum SoundOrder
{
    Start,
    Stop,
    Pause,
    Resume,
}

/// <summary>One run of a clip. The mixing thread alone moves it; the game sees where it is.</summary>
sealed class Playback(SoundSource source, SoundClip clip, long wait)
{
    /// <summary>Frames that a start, a stop or a full change of volume takes (5 ms), so that none clicks.</summary>
    const int Ramp = 240;

    readonly SampleFeed feed = clip.Open();
    readonly long length = clip.Frames;
    long wait = wait;
    long played;

    // The frames in which the level goes from silence to full: only a stop can take longer than the others.
    int ramp = Ramp;

    // What is scheduled follows something else without a seam, so it begins in full.
    int level = wait > 0 ? Ramp : 0;
    int target = Ramp;
    float volume;
    bool isStopping;
    volatile bool hasEnded;

    public SampleFeed Feed => feed;
    public bool HasEnded => hasEnded;

    /// <summary>Whether enough is decoded to begin.</summary>
    public bool IsReady => wait > 0 || feed.Has(Ramp * 4);

    public bool HasDecoded(int frames) => wait >= frames || feed.Has(played + frames - wait);

    public double Position => Volatile.Read(ref played) % length / (double)SoundMixer.SampleRate;

    /// <summary>Decodes what the next frames need, where no thread does it.</summary>
    public void Prepare(int frames)
    {
        if (wait < frames)
            feed.Prepare(played, frames);
    }

    public void Obey(SoundOrder order)
    {
        if (order == SoundOrder.Start)
            volume = source.Volume;
        target = order is SoundOrder.Stop or SoundOrder.Pause ? 0 : Ramp;
        isStopping = order == SoundOrder.Stop;
        int fade = (int)(source.FadeOut * SoundMixer.SampleRate);
        if (!isStopping || fade <= ramp)
            return;
        level = (int)((long)level * fade / ramp);
        ramp = fade;
    }

    /// <summary>Moves on by some frames.</summary>
    /// <param name="stereo">Where the sound is added; empty when nobody listens.</param>
    /// <param name="scratch">Room for as many samples.</param>
    public void Run(int frames, Span<float> stereo, Span<float> scratch)
    {
        // A paused sound that still has to begin waits on through the ramp like one that is heard: so both stay in step.
        while (frames > 0 && !hasEnded && (level > 0 || target > 0))
        {
            long count = Math.Min(frames, wait > 0 ? wait : length - played % length);
            if (level != target)
                count = Math.Min(count, Math.Abs(target - level));
            int now = (int)count;
            if (wait > 0)
            {
                wait -= now;
                volume = isStopping ? volume : source.Volume;
            }
            else
                Play(now, stereo.IsEmpty ? stereo : stereo[..(2 * now)], scratch);
            level += Math.Sign(target - level) * now;
            frames -= now;
            stereo = stereo.IsEmpty ? stereo : stereo[(2 * now)..];
        }
        if (isStopping && level == 0)
            End();
    }

    void Play(int frames, Span<float> stereo, Span<float> scratch)
    {
        if (!stereo.IsEmpty)
        {
            scratch = scratch[..stereo.Length];
            feed.Read(played, scratch);
            Add(stereo, scratch);
        }
        Volatile.Write(ref played, played + frames);
        if (played % length == 0 && !source.Loop)
            End();
    }

    void Add(Span<float> stereo, ReadOnlySpan<float> sound)
    {
        // The source may have another clip by now, with a volume of its own.
        float goal = isStopping ? volume : source.Volume;
        int now = level;
        int rise = Math.Sign(target - level);
        for (int i = 0; i < stereo.Length; i += 2)
        {
            float gain = volume * now / ramp;
            stereo[i] += gain * sound[i];
            stereo[i + 1] += gain * sound[i + 1];
            now += rise;
            volume = volume < goal ? Math.Min(goal, volume + 1f / Ramp) : Math.Max(goal, volume - 1f / Ramp);
        }
    }

    void End()
    {
        hasEnded = true;
        feed.Close();
    }
}
