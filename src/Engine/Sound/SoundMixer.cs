using System.Collections.Concurrent;

namespace VEM.Engine;

/// <summary>
/// Adds up all that plays, and keeps the clock that sounds are scheduled on. The game's thread gives orders, which the mixing
/// thread takes a frame at a time: what was started together stays together, and neither waits for the other.
/// </summary>
public sealed class SoundMixer
{
    public const int SampleRate = 48000;
    const int Block = 512;

    /// <summary>The part of full scale that this one keeps, however loud the other one is.</summary>
    internal const float LeastRoom = 0.3f;

    readonly SoundDecoder? decoder;
    readonly ConcurrentQueue<(Playback Playback, SoundOrder Order)[]> frames = new();
    readonly List<(Playback Playback, SoundOrder Order)> orders = [];
    readonly List<Playback> playing = new(128);
    readonly float[] scratch = new float[2 * Block];
    SoftLimiter limiter;
    volatile float peak;
    long mixed;
    double owed;

    /// <summary>The caller's own thread does everything.</summary>
    public SoundMixer() { }

    /// <summary>With a decoder another thread than the game's mixes, in real time.</summary>
    internal SoundMixer(SoundDecoder? decoder) => this.decoder = decoder;

    /// <summary>The part of full scale up to which it may be heard.</summary>
    internal float Limit { get; init; } = 1;

    /// <summary>A mixer that is heard at the same time: this one leaves it its room, or both together would clip.</summary>
    internal SoundMixer? Beside { get; init; }

    /// <summary>Whether anything plays, if only in silence. For the thread that mixes.</summary>
    internal bool IsPlaying => playing.Count > 0;

    /// <summary>Whether all that plays is decoded for so many more frames. What is not would be silent.</summary>
    internal bool HasDecoded(int frames) => playing.TrueForAll(playback => playback.HasDecoded(frames));

    /// <summary>Seconds of sound mixed so far. It stands still within a frame, so that a moment counted from it stays exact.</summary>
    public double Time { get; private set; }

    internal void Give(Playback playback, SoundOrder order)
    {
        if (order == SoundOrder.Start)
            decoder?.Add(playback.Feed);
        orders.Add((playback, order));
    }

    /// <summary>Hands over what the game did in this frame and reads the clock for the next one.</summary>
    public void EndFrame()
    {
        if (orders.Count > 0)
            frames.Enqueue([.. orders]);
        orders.Clear();
        Time = Volatile.Read(ref mixed) / (double)SampleRate;
    }

    /// <summary>Fills a buffer with the next samples, left and right in turn.</summary>
    public void Mix(Span<float> stereo)
    {
        if (decoder == null)
            EndFrame();
        TakeOrders(heard: true);
        stereo.Clear();
        for (int at = 0; at < stereo.Length; at += 2 * Block)
            Run(Math.Min(Block, (stereo.Length - at) / 2), stereo[at..Math.Min(at + 2 * Block, stereo.Length)]);
        limiter.Apply(stereo, Math.Max(LeastRoom, Limit - (Beside?.peak ?? 0)));
        peak = limiter.Peak;
        if (decoder == null)
            EndFrame();
    }

    /// <summary>Lets time pass without making a sound: for machines without a device, and for tests.</summary>
    public void Advance(double seconds)
    {
        EndFrame();
        TakeOrders(heard: false);
        owed += seconds * SampleRate;
        int count = (int)owed;
        owed -= count;
        Run(count, default);
        EndFrame();
    }

    void TakeOrders(bool heard)
    {
        while (frames.TryPeek(out (Playback Playback, SoundOrder Order)[]? frame))
        {
            // Later frames wait too: a sound must not be stopped before it starts.
            if (heard && !AreReady(frame))
                return;
            frames.TryDequeue(out _);
            foreach ((Playback playback, SoundOrder order) in frame)
            {
                playback.Obey(order);
                if (order == SoundOrder.Start)
                    playing.Add(playback);
            }
        }
    }

    bool AreReady((Playback Playback, SoundOrder Order)[] frame)
    {
        foreach ((Playback playback, SoundOrder order) in frame)
        {
            if (order == SoundOrder.Start && decoder != null && !playback.IsReady)
                return false;
        }
        return true;
    }

    void Run(int count, Span<float> stereo)
    {
        for (int i = playing.Count - 1; i >= 0; i--)
        {
            Playback playback = playing[i];
            if (decoder == null && !stereo.IsEmpty)
                playback.Prepare(count);
            playback.Run(count, stereo, scratch);
            if (playback.HasEnded)
                playing.RemoveAt(i);
        }
        Volatile.Write(ref mixed, mixed + count);
    }
}
