namespace VEM.Engine;

/// <summary>A short clip that is decoded only once. It is stored with 16 bits per sample, half the size of the mixer's format.</summary>
sealed class KeptSamples(SoundClip clip) : SampleFeed
{
    readonly short[] samples = new short[clip.Frames * clip.Channels];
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
        Span<float> next = stackalloc float[Math.Min(Chunk * channels, samples.Length - filled)];
        next = next[..reader.Read(next)];
        for (int i = 0; i < next.Length; i++)
            samples[filled + i] = (short)MathF.Round(Math.Clamp(next[i], -1, 1) * short.MaxValue);
        filled += next.Length;
        if (IsDone)
        {
            reader.Dispose();
            reader = null;
        }
        return true;
    }

    public override void Read(long frame, Span<float> stereo)
    {
        // The mixer never reads past the end of the clip in one call.
        ReadOnlySpan<short> from = samples.AsSpan((int)(frame % frames) * channels, stereo.Length / 2 * channels);
        for (int i = 0; i < stereo.Length; i++)
            stereo[i] = from[channels == 2 ? i : i / 2] / (float)short.MaxValue;
    }
}
