using NVorbis;

namespace VEM.Engine;

/// <summary>Reads the samples of a clip from the first to the last, at the original rate.</summary>
abstract class SampleReader : IDisposable
{
    /// <returns>How many samples were read; 0 at the end.</returns>
    public abstract int Read(Span<float> samples);

    public virtual void Dispose() { }
}

sealed class PlainSamples(float[] all) : SampleReader
{
    int next;

    public override int Read(Span<float> samples)
    {
        int count = Math.Min(samples.Length, all.Length - next);
        all.AsSpan(next, count).CopyTo(samples);
        next += count;
        return count;
    }
}

sealed class VorbisSamples(byte[] file) : SampleReader
{
    readonly VorbisReader reader = new(new MemoryStream(file, writable: false)) { ClipSamples = false };

    public override int Read(Span<float> samples) => reader.ReadSamples(samples);

    public override void Dispose() => reader.Dispose();
}
