using System.Text.Json.Serialization;

namespace VEM.ContentBuilding.Sounds;

/// <summary>One note to be played.</summary>
/// <param name="Seconds">How long it is held. How long it rings after that depends on the instrument.</param>
/// <param name="Strength">From 0 to 1. Stronger notes are louder, and brighter on some instruments.</param>
/// <param name="Seed">Notes with different seeds differ slightly, as those of a human player do.</param>
readonly record struct Tone(double Frequency, double Seconds, double Strength = 0.8, int Seed = 0);

/// <summary>Makes notes from a recipe in <c>Instruments.json</c>.</summary>
[JsonPolymorphic(TypeDiscriminatorPropertyName = "kind")]
[JsonDerivedType(typeof(WaveInstrument), "wave")]
[JsonDerivedType(typeof(PluckedInstrument), "plucked")]
[JsonDerivedType(typeof(StruckInstrument), "struck")]
[JsonDerivedType(typeof(FmInstrument), "fm")]
[JsonDerivedType(typeof(HitInstrument), "hit")]
abstract class Instrument
{
    protected const int Rate = StereoBuffer.Rate;

    const double Loud = -20;

    readonly Lazy<float> gain;

    protected Instrument() => gain = new(FindGain);

    /// <summary>Decibels above the other instruments. Without it, all are equally loud.</summary>
    public double Level { get; init; }

    /// <summary>The frequency at which the instrument's loudness is measured.</summary>
    public double Middle { get; init; } = 440;

    /// <summary>An equaliser for the finished note: the frequency, the quality and the decibels of each band.</summary>
    public double[][] Body { get; init; } = [];

    /// <param name="buffer">Receives the note. It is enlarged if necessary, and can be used again for the next note.</param>
    public Span<float> Play(in Tone tone, ref float[] buffer)
    {
        Span<float> sound = Shape(tone, ref buffer);
        float level = gain.Value;
        for (int i = 0; i < sound.Length; i++)
            sound[i] *= level;
        return sound;
    }

    Span<float> Shape(in Tone tone, ref float[] buffer)
    {
        int length = Frames(Length(tone));
        if (buffer.Length < length)
            buffer = new float[length * 2];
        Span<float> sound = buffer.AsSpan(0, length);
        sound.Clear();
        Make(sound, tone);
        foreach (double[] band in Body)
            Biquad.Peak(band[0], band[1], band[2]).Apply(sound);
        return sound;
    }

    protected virtual float FindGain()
    {
        var sample = new StereoBuffer(Frames(0.5));
        float[] buffer = [];
        sample.Add(Shape(new Tone(Middle, 0.5, 0.75), ref buffer), 0, 1, 0);
        return (float)Math.Pow(10, (Loud + Level - Loudness.Of(sample)) / 20);
    }

    /// <summary>The seconds until the note is inaudible.</summary>
    protected abstract double Length(in Tone tone);

    /// <param name="sound">Filled with silence, and as long as <see cref="Length"/> has returned.</param>
    protected abstract void Make(Span<float> sound, in Tone tone);

    protected static int Frames(double seconds) => (int)(seconds * Rate);

    /// <summary>The factor for each sample by which a sound gets 60 dB softer in the given time.</summary>
    protected static double Fade(double seconds) => Math.Pow(10, -3 / (Math.Max(seconds, 0.001) * Rate));

    /// <summary>Fades a sound's beginning and end, which would click otherwise.</summary>
    protected static void Smooth(Span<float> sound, double attack, double release = 0.01)
    {
        int rise = Math.Min(sound.Length, Frames(attack));
        for (int i = 0; i < rise; i++)
            sound[i] *= 0.5f - 0.5f * MathF.Cos(MathF.PI * i / rise);
        int fall = Math.Min(sound.Length, Frames(release));
        for (int i = 0; i < fall; i++)
            sound[^(i + 1)] *= i / (float)fall;
    }
}
