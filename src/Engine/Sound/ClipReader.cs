using System.Diagnostics;

namespace VEM.Engine;

/// <summary>
/// Reads a clip once at the mixer's sample rate. It always returns exactly the clip's length, whatever the file contains.
/// </summary>
sealed class ClipReader(SoundClip clip, Func<SampleReader> open) : IDisposable
{
    SampleReader? source;
    RateConverter? converter;
    long left = clip.Frames;
    bool isDamaged;

    public bool IsAtEnd => left == 0;

    /// <returns>How many samples were read, always complete frames; 0 at the end.</returns>
    public int Read(Span<float> samples)
    {
        samples = samples[..(int)Math.Min(samples.Length / clip.Channels * clip.Channels, left * clip.Channels)];
        int count = 0;
        try
        {
            count = isDamaged ? 0 : ReadSource(samples);
        }
        catch (Exception damage)
        {
            // The decoder can throw various exceptions for damaged files. The sound stops, but the game continues.
            isDamaged = true;
            Trace.TraceWarning("A sound could not be decoded: " + damage.Message);
        }
        // If a file is too short, the rest is silent, so that the next sound still starts at the right time.
        samples[count..].Clear();
        left -= samples.Length / clip.Channels;
        return samples.Length;
    }

    int ReadSource(Span<float> samples)
    {
        if (source == null)
        {
            source = open();
            if (clip.SampleRate != SoundMixer.SampleRate)
                converter = new RateConverter(clip.SampleRate, clip.Channels, source);
        }
        int count = 0;
        while (count < samples.Length)
        {
            int read = converter == null ? source.Read(samples[count..]) : converter.Read(samples[count..]);
            if (read == 0)
                break;
            count += read;
        }
        return count;
    }

    public void Dispose() => source?.Dispose();
}
