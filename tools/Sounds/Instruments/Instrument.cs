using System.Text.Json.Serialization;

namespace VEM.ContentBuilding.Sounds;

/// <summary>One note to be played.</summary>
/// <param name="Seconds">How long it is held; what rings on after that is the instrument's affair.</param>
/// <param name="Strength">From 0 to 1: louder, and brighter where the instrument knows how.</param>
/// <param name="Seed">Notes with other seeds differ a little, as a player's do.</param>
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

    /// <summary>Decibels above the others, which are all made equally loud.</summary>
    public double Level { get; init; }

    /// <summary>The frequency at which its loudness is measured.</summary>
    public double Middle { get; init; } = 440;

    /// <summary>A tone control for the finished note: frequency, quality and decibels of each band.</summary>
    public double[][] Body { get; init; } = [];

    /// <param name="room">Where the note is written; it grows as needed and can be used again.</param>
    public Span<float> Play(in Tone tone, ref float[] room)
    {
        Span<float> sound = Shape(tone, ref room);
        float level = gain.Value;
        for (int i = 0; i < sound.Length; i++)
            sound[i] *= level;
        return sound;
    }

    Span<float> Shape(in Tone tone, ref float[] room)
    {
        int length = Frames(Length(tone));
        if (room.Length < length)
            room = new float[length * 2];
        Span<float> sound = room.AsSpan(0, length);
        sound.Clear();
        Make(sound, tone);
        foreach (double[] band in Body)
            Biquad.Peak(band[0], band[1], band[2]).Apply(sound);
        return sound;
    }

    protected virtual float FindGain()
    {
        var sample = new StereoBuffer(Frames(0.5));
        float[] room = [];
        sample.Add(Shape(new Tone(Middle, 0.5, 0.75), ref room), 0, 1, 0);
        return (float)Math.Pow(10, (Loud + Level - Loudness.Of(sample)) / 20);
    }

    /// <summary>Seconds until nothing is heard any more.</summary>
    protected abstract double Length(in Tone tone);

    /// <param name="sound">Silence, as long as <see cref="Length"/> said.</param>
    protected abstract void Make(Span<float> sound, in Tone tone);

    protected static int Frames(double seconds) => (int)(seconds * Rate);

    /// <summary>The factor by which something fades each sample to be 60 dB softer after some seconds.</summary>
    protected static double Fade(double seconds) => Math.Pow(10, -3 / (Math.Max(seconds, 0.001) * Rate));

    /// <summary>Takes the edge off a sound's beginning and end.</summary>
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
