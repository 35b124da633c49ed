namespace VEM.Engine;

/// <summary>A sound that sources can play. Short clips are decoded only once, long ones each time they are played.</summary>
public sealed class SoundClip
{
    const double KeptSeconds = 6;

    readonly Func<SampleReader> open;
    KeptSamples? kept;

    public int SampleCount { get; }
    public int SampleRate { get; }
    public double Length => SampleCount / (double)SampleRate;

    internal int Channels { get; }

    /// <summary>The length in frames at the mixer's rate.</summary>
    internal long Frames { get; }

    SoundClip(int samples, int rate, int channels, Func<SampleReader> open)
    {
        SampleCount = samples;
        SampleRate = rate;
        Channels = channels;
        Frames = ((long)samples * SoundMixer.SampleRate + rate / 2) / rate;
        this.open = open;
    }

    /// <summary>Only reads the header and the end of the file, so it is fast. Decoding starts when the clip is first played.</summary>
    /// <exception cref="InvalidDataException">The file is no Ogg Vorbis sound of one or two channels.</exception>
    public static SoundClip FromOgg(byte[] file)
    {
        OggHead head = OggHead.Read(file);
        return new SoundClip(head.Samples, head.Rate, head.Channels, () => new VorbisSamples(file));
    }

    /// <param name="samples">The interleaved samples of all channels, from -1 to 1.</param>
    public static SoundClip FromSamples(float[] samples, int channels, int rate)
    {
        ArgumentOutOfRangeException.ThrowIfNotEqual(channels is 1 or 2, true, nameof(channels));
        return new SoundClip(samples.Length / channels, rate, channels, () => new PlainSamples(samples));
    }

    /// <summary>The samples for one playback.</summary>
    internal SampleFeed Open() => Length <= KeptSeconds ? kept ??= new KeptSamples(this) : new StreamedSamples(this);

    /// <summary>Reads the clip from the beginning, at the mixer's rate.</summary>
    internal ClipReader Read() => new(this, open);
}
