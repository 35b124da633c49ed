namespace VEM.ContentBuilding.Sounds;

/// <summary>Pianos, bells, bars and kettledrums: partials that start together and fade at different speeds.</summary>
sealed class StruckInstrument : Instrument
{
    /// <summary>For each partial: its frequency as a multiple of the note's, its level, and the seconds until it is 60 dB softer.</summary>
    public double[][] Partials { get; init; } = [];

    /// <summary>For strings: the number of partials to calculate, instead of <see cref="Partials"/>.</summary>
    public int Strings { get; init; }

    /// <summary>How many decibels softer string partials are with each octave, and how many seconds the lowest one rings.</summary>
    public double Slope { get; init; } = -9;
    public double Ring { get; init; } = 6;

    /// <summary>The noise of the hammer: its level, and the middle of its band.</summary>
    public double Knock { get; init; }
    public double KnockBand { get; init; } = 900;

    /// <summary>How much duller soft strokes are.</summary>
    public double Touch { get; init; } = 1;

    public double Attack { get; init; } = 0.002;

    /// <summary>How many seconds it rings after the key is released; 0 for instruments without dampers.</summary>
    public double Damper { get; init; }

    /// <summary>The depth of the tremolo, from 0 to 1.</summary>
    public double Tremolo { get; init; }

    protected override double Length(in Tone tone) => Held(tone) + Damper;

    double Held(in Tone tone)
    {
        double longest = (Strings > 0 ? Ring : Partials.Max(partial => partial[2])) * Stretch(tone.Frequency) * 0.9;
        return Damper > 0 ? Math.Min(tone.Seconds, longest) : longest;
    }

    // Low tones ring longer.
    static double Stretch(double frequency) => Math.Clamp(Math.Pow(440 / frequency, 0.45), 0.35, 1.8);

    protected override void Make(Span<float> sound, in Tone tone)
    {
        double[][] partials = Strings > 0 ? StringPartials(tone.Frequency) : Partials;
        int held = Frames(Held(tone));
        var noise = new Noise(Noise.Seed(tone.Seed, (int)tone.Frequency));
        foreach (double[] partial in partials)
            AddPartial(sound, tone, partial, noise.Next());
        if (Knock > 0)
            AddKnock(sound, tone, ref noise);
        if (Tremolo > 0)
        {
            for (int i = 0; i < sound.Length; i++)
                sound[i] *= 1 - (float)Tremolo * (0.5f - 0.5f * MathF.Cos(2 * MathF.PI * 4.6f * i / Rate));
        }
        if (Damper > 0)
        {
            float fall = (float)Fade(Damper),
                level = 1;
            for (int i = held; i < sound.Length; i++)
                sound[i] *= level *= fall;
        }
        Smooth(sound, Attack, 0.02);
    }

    void AddPartial(Span<float> sound, in Tone tone, double[] partial, float chance)
    {
        double frequency = tone.Frequency * partial[0];
        if (frequency > 15000)
            return;
        // Soft strokes excite the high partials less.
        double soft = Math.Pow(tone.Strength, 1 + Touch * Math.Log2(Math.Max(1, partial[0])) * 0.5);
        float level = (float)(partial[1] * soft * 0.35);
        double angle = 2 * Math.PI * frequency / Rate;
        double fade = Fade(partial[2] * Stretch(tone.Frequency));
        float cos = (float)(Math.Cos(angle) * fade),
            sin = (float)(Math.Sin(angle) * fade);
        float x = level * MathF.Cos(chance),
            y = level * MathF.Sin(chance);
        for (int i = 0; i < sound.Length; i++)
        {
            sound[i] += y;
            (x, y) = (x * cos - y * sin, x * sin + y * cos);
        }
    }

    // The high partials of steel strings are slightly sharp, and the two strings of each note are slightly out of tune.
    double[][] StringPartials(double frequency)
    {
        const double Stiffness = 0.0004;
        var partials = new List<double[]>();
        for (int n = 1; n <= Strings && n * frequency < 9000; n++)
        {
            double ratio = n * Math.Sqrt(1 + Stiffness * n * n);
            double level = Math.Pow(10, Slope / 20 * Math.Log2(n)) * (1 - 0.6 * Math.Abs(Math.Cos(Math.PI * n / 8)) * (n % 8 == 0 ? 1 : 0));
            double ring = Ring / (1 + 0.35 * (n - 1));
            partials.Add([ratio, level * 0.6, ring * 0.6]);
            partials.Add([ratio * 1.0007, level * 0.4, ring]);
        }
        return [.. partials];
    }

    void AddKnock(Span<float> sound, in Tone tone, ref Noise noise)
    {
        Biquad band = Biquad.BandPass(KnockBand, 0.9);
        float level = (float)(Knock * tone.Strength * tone.Strength),
            fade = (float)Fade(0.08);
        for (int i = 0; i < Math.Min(sound.Length, Frames(0.1)); i++)
            sound[i] += band.Next(noise.Next()) * (level *= fade);
    }
}
