namespace VEM.Engine;

/// <summary>The commands from a source to the mixer.</summary>
enum SoundOrder
{
    Start,
    Stop,
    Pause,
    Resume,
}

/// <summary>One playback of a clip. Only the mixing thread changes it. The game reads its position.</summary>
sealed class Playback(SoundSource source, SoundClip clip, long wait)
{
    /// <summary>The length of a fade when a sound starts, stops or changes its volume (5 ms), which prevents clicks.</summary>
    const int Ramp = 240;

    readonly SampleFeed feed = clip.Open();
    readonly long length = clip.Frames;
    long wait = wait;
    long played;

    // The length of the fade from silence to full volume. Only a stop can take longer than usual.
    int ramp = Ramp;

    // A scheduled sound continues another one without a gap, so it starts at full volume.
    int level = wait > 0 ? Ramp : 0;
    int target = Ramp;
    float volume;
    bool isStopping;
    volatile bool hasEnded;

    public SampleFeed Feed => feed;
    public bool HasEnded => hasEnded;

    /// <summary>Whether enough has been decoded to start.</summary>
    public bool IsReady => wait > 0 || feed.Has(Ramp * 4);

    public bool HasDecoded(int frames) => wait >= frames || feed.Has(played + frames - wait);

    public double Position => Volatile.Read(ref played) % length / (double)SoundMixer.SampleRate;

    /// <summary>Decodes what the next frames need, if there is no decoding thread.</summary>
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

    /// <summary>Advances by some frames.</summary>
    /// <param name="stereo">The buffer to which the sound is added; empty for silence.</param>
    /// <param name="scratch">A buffer of the same length.</param>
    public void Run(int frames, Span<float> stereo, Span<float> scratch)
    {
        // A paused sound that has not started yet also waits during the fade, like one that is playing, so that both stay in step.
        while (frames > 0 && !hasEnded && (level > 0 || target > 0))
        {
            int now = (int)Math.Min(frames, FramesToNextChange());
            Span<float> part = stereo.IsEmpty ? stereo : stereo[..(2 * now)];
            if (wait > 0)
                Wait(now);
            else
                Play(now, part, scratch);
            level += Math.Sign(target - level) * now;
            frames -= now;
            stereo = stereo[part.Length..];
        }
        if (isStopping && level == 0)
            End();
    }

    /// <summary>Returns the frames until it starts, its clip ends or its fade is over, whichever comes first.</summary>
    long FramesToNextChange()
    {
        long next = wait > 0 ? wait : length - played % length;
        return level == target ? next : Math.Min(next, Math.Abs(target - level));
    }

    void Wait(int frames)
    {
        wait -= frames;
        volume = NextVolume();
    }

    void Play(int frames, Span<float> stereo, Span<float> scratch)
    {
        if (!stereo.IsEmpty)
        {
            scratch = scratch[..stereo.Length];
            feed.Read(played, scratch);
            Add(stereo, scratch);
        }
        else
        {
            // Loudspeakers that are plugged in later continue from here.
            feed.Want(played + frames);
        }
        Volatile.Write(ref played, played + frames);
        if (played % length == 0 && !source.Loop)
            End();
    }

    void Add(Span<float> stereo, ReadOnlySpan<float> sound)
    {
        float goal = NextVolume();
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

    /// <summary>The source's volume, or the present one when the source has already another playback with a volume of its own.</summary>
    float NextVolume()
    {
        // In this order, because the game's thread can change both at any time.
        float current = source.Volume;
        return isStopping || !source.Plays(this) ? volume : current;
    }

    void End()
    {
        hasEnded = true;
        feed.Close();
    }
}
