namespace VEM.ContentBuilding.Sounds;

/// <summary>Drums, cymbals, gusts and sparks: layers of gliding tones and bands of noise.</summary>
sealed class HitInstrument : Instrument
{
    const double MiddleC = 261.63;

    public HitLayer[] Layers { get; init; } = [];

    /// <summary>Whether it can be played at other pitches. Its own is middle C.</summary>
    public bool Tuned { get; init; }

    // The drums of a kit keep their relative levels.
    protected override float FindGain() => (float)Math.Pow(10, Level / 20);

    protected override double Length(in Tone tone) => Layers.Max(layer => layer.Length);

    protected override void Make(Span<float> sound, in Tone tone)
    {
        double pitch = Tuned ? tone.Frequency / MiddleC : 1;
        for (int i = 0; i < Layers.Length; i++)
            Add(sound, Layers[i], tone, pitch, Noise.Seed(tone.Seed, i, 7));
        Smooth(sound, 0.0003, 0.01);
    }

    static void Add(Span<float> sound, HitLayer layer, in Tone tone, double pitch, int seed)
    {
        var noise = new Noise(seed);
        Biquad band = default;
        double phase = 0;
        float strength = (float)(layer.Level * tone.Strength);
        int first = Frames(layer.Delay);
        int last = Math.Min(sound.Length, Frames(layer.Length));
        for (int i = first; i < last; i++)
        {
            double time = (i - first) / (double)Rate;
            double[] way = layer.IsNoise ? layer.Noise : layer.Tone;
            if (layer.IsNoise && (i - first) % 32 == 0)
                band.Follow(Biquad.BandPass(layer.At(way, time) * pitch, layer.Focus));
            float value;
            if (layer.IsNoise)
                value = band.Next(noise.Next()) * MathF.Sqrt((float)layer.Focus) * 1.5f;
            else
            {
                phase += 2 * Math.PI * layer.At(way, time) * pitch / Rate;
                value = (float)Math.Sin(phase);
            }
            sound[i] += strength * layer.Loudness(time) * value;
        }
    }
}
