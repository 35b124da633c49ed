namespace VEM.Engine;

/// <summary>A short clip, decoded once for all who play it.</summary>
sealed class KeptSamples(SoundClip clip) : SampleFeed
{
    readonly float[] samples = new float[clip.Frames * clip.Channels];
    readonly int channels = clip.Channels;
    readonly long frames = clip.Frames;
    ClipReader? reader;
    volatile int filled;

    public override bool IsDone => filled == samples.Length;

    public override bool Has(long frame) => filled >= Math.Min(frame, frames) * channels || IsDone;

    public override bool Fill()
    {
        if (IsDone)
            return false;
        reader ??= clip.Read();
        filled += reader.Read(samples.AsSpan(filled, Math.Min(Chunk * channels, samples.Length - filled)));
        if (IsDone)
        {
            reader.Dispose();
            reader = null;
        }
        return true;
    }

    public override void Read(long frame, Span<float> stereo)
    {
        // The mixer never reads over the clip's end in one go.
        ReadOnlySpan<float> from = samples.AsSpan((int)(frame % frames) * channels, stereo.Length / 2 * channels);
        if (channels == 2)
        {
            from.CopyTo(stereo);
            return;
        }
        for (int i = 0; i < from.Length; i++)
            stereo[2 * i] = stereo[2 * i + 1] = from[i];
    }
}
