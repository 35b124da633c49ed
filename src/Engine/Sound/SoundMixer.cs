using System.Collections.Concurrent;

namespace VEM.Engine;

/// <summary>
/// Mixes all sounds, and provides the clock for scheduled ones. The game's thread sends commands, which the mixing thread receives once per
/// frame. So sounds that were started together stay synchronous, and neither thread waits for the other.
/// </summary>
public sealed class SoundMixer
{
    public const int SampleRate = 48000;
    const int Block = 512;

    /// <summary>The fraction of full scale that is reserved for this mixer, however loud the other one is.</summary>
    internal const float LeastRoom = 0.3f;

    SoundDecoder? decoder;
    readonly ConcurrentQueue<(Playback Playback, SoundOrder Order)[]> frames = new();

    /// <summary>
    /// The next frame, which may have to wait until its sounds are decoded. It doesn't wait in the queue, because after a peek the queue also
    /// keeps what has been taken from it, and these are many sounds.
    /// </summary>
    (Playback Playback, SoundOrder Order)[]? next;

    readonly List<(Playback Playback, SoundOrder Order)> orders = [];
    readonly List<Playback> playing = new(128);
    readonly float[] scratch = new float[2 * Block];
    SoftLimiter limiter;
    volatile float peak;
    long mixed;
    double owed;

    /// <summary>For use on only one thread.</summary>
    public SoundMixer() { }

    /// <summary>The maximum level as a fraction of full scale.</summary>
    internal float Limit { get; init; } = 1;

    /// <summary>Another mixer that is played at the same time. This one leaves it enough room, so that both together don't clip.</summary>
    internal SoundMixer? Beside { get; init; }

    /// <summary>Whether any sound is playing, even a silent one. For the mixing thread.</summary>
    internal bool IsPlaying => playing.Count > 0;

    /// <summary>Whether everything that is playing has been decoded for this many frames. Missing samples would be silent.</summary>
    internal bool HasDecoded(int frames) => playing.TrueForAll(playback => playback.HasDecoded(frames));

    /// <summary>
    /// The seconds that have been mixed so far. It doesn't change within a frame, so times that are calculated from it are exact.
    /// </summary>
    public double Time { get; private set; }

    /// <summary>
    /// From now on, the sounds are decoded and mixed on other threads than the game's, in real time. Sounds that are already playing go on.
    /// </summary>
    internal void Connect(SoundDecoder decoder)
    {
        this.decoder = decoder;
        foreach (Playback playback in playing.Concat(orders.Select(each => each.Playback)))
            decoder.Add(playback.Feed);
    }

    internal void Give(Playback playback, SoundOrder order)
    {
        if (order == SoundOrder.Start)
            decoder?.Add(playback.Feed);
        orders.Add((playback, order));
    }

    /// <summary>Sends the commands of this frame to the mixer, and updates the clock for the next one.</summary>
    public void EndFrame()
    {
        if (orders.Count > 0)
            frames.Enqueue([.. orders]);
        orders.Clear();
        Time = Volatile.Read(ref mixed) / (double)SampleRate;
    }

    /// <summary>Fills a buffer with the next samples, alternating between left and right.</summary>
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

    /// <summary>Advances without producing sound, for machines without a device and for tests.</summary>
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
        while (next is not null || frames.TryDequeue(out next))
        {
            // Later frames must also wait: a sound must not be stopped before it has started.
            if (heard && !AreReady(next))
                return;
            foreach ((Playback playback, SoundOrder order) in next)
            {
                playback.Obey(order);
                if (order == SoundOrder.Start)
                    playing.Add(playback);
            }
            next = null;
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
