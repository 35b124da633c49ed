namespace VEM.Engine;

/// <summary>The next samples of a long clip, for one playback. The clip repeats endlessly until the playback ends it.</summary>
sealed class StreamedSamples(SoundClip clip) : SampleFeed
{
    const int Ring = 16 * Chunk;

    readonly int channels = clip.Channels;
    float[] ring = [];
    ClipReader? reader;
    long written;
    long wanted;
    volatile bool closed;

    public override bool IsDone => closed;

    public override bool Has(long frame) => Volatile.Read(ref written) >= frame;

    public override bool Fill()
    {
        if (closed)
        {
            reader?.Dispose();
            reader = null;
            // Its source keeps this until it plays something else.
            ring = [];
            return false;
        }
        if (written + Chunk > Volatile.Read(ref wanted) + Ring)
            return false;
        // With loudspeakers that were plugged in later, the repetitions until then are skipped.
        if (reader is null)
            written = Volatile.Read(ref wanted) / clip.Frames * clip.Frames;
        if (reader is not { IsAtEnd: false })
        {
            reader?.Dispose();
            reader = clip.Read();
        }
        // Without loudspeakers nothing is ever decoded.
        if (ring.Length == 0)
            ring = new float[Ring * channels];
        int place = (int)(written % Ring) * channels;
        int count = reader.Read(ring.AsSpan(place, Math.Min(Chunk * channels, ring.Length - place)));
        Volatile.Write(ref written, written + count / channels);
        return true;
    }

    public override void Read(long frame, Span<float> stereo)
    {
        int count = (int)Math.Clamp(Volatile.Read(ref written) - frame, 0, stereo.Length / 2);
        for (int i = 0; i < count; i++)
        {
            int at = (int)((frame + i) % Ring) * channels;
            stereo[2 * i] = ring[at];
            stereo[2 * i + 1] = ring[at + channels - 1];
        }
        stereo[(2 * count)..].Clear();
        // After a gap, the missed part is skipped, so that music stays synchronous with the clock.
        Want(frame + stereo.Length / 2);
    }

    public override void Want(long frame) => Volatile.Write(ref wanted, frame);

    public override void Close() => closed = true;
}
