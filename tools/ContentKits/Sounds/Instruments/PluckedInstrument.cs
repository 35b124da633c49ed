namespace VEM.ContentBuilding.Sounds;

/// <summary>Harps, guitars and kotos: a pluck travels along a string and loses its high frequencies first (Karplus-Strong).</summary>
sealed class PluckedInstrument : Instrument
{
    /// <summary>How many seconds the A below middle C rings. Higher strings ring for a shorter time.</summary>
    public double Ring { get; init; } = 4;

    /// <summary>How fast the string loses its high frequencies, from 0 to 0.5.</summary>
    public double Dull { get; init; } = 0.2;

    /// <summary>Where the string is plucked, as a fraction of its length.</summary>
    public double Pluck { get; init; } = 0.3;

    /// <summary>The frequency above which a strong pluck has fewer harmonics. A fingernail is brighter than a fingertip.</summary>
    public double Bright { get; init; } = 4000;

    /// <summary>The level of the scratching noise.</summary>
    public double Scratch { get; init; } = 0.15;

    /// <summary>How many seconds a string rings after its release; 0 for strings without a damper.</summary>
    public double Damper { get; init; }

    protected override double Length(in Tone tone) => Held(tone) + Damper;

    double Held(in Tone tone) => Damper > 0 ? Math.Min(tone.Seconds, Rings(tone)) : Rings(tone);

    double Rings(in Tone tone) => Ring * Math.Sqrt(220 / tone.Frequency);

    protected override void Make(Span<float> sound, in Tone tone)
    {
        int held = Frames(Held(tone));
        double period = Rate / tone.Frequency;
        // The damping filter itself delays the sound by this much.
        double exact = period - Dull;
        int length = (int)(exact - 0.2);
        float part = (float)(exact - length);
        float allPass = (1 - part) / (1 + part);
        float[] line = Excite(length + 1, tone);
        float dull = (float)Dull;
        float keep = (float)Math.Pow(10, -3 * period / (Rings(tone) * Rate));
        float quick = Damper > 0 ? (float)Math.Pow(10, -3 * period / (Damper * Rate)) : keep;
        float last = 0,
            lastIn = 0,
            lastOut = 0;
        int at = 0;
        for (int i = 0; i < sound.Length; i++)
        {
            float now = line[at];
            float lost = (i < held ? keep : quick) * ((1 - dull) * now + dull * last);
            last = now;
            float output = allPass * (lost - lastOut) + lastIn;
            lastIn = lost;
            lastOut = output;
            line[at] = output;
            if (++at >= length)
                at = 0;
            sound[i] = now;
        }
        Smooth(sound, 0.0008, 0.03);
    }

    // A plucked string has a corner at the finger. What travels along it is a step up and a step down.
    float[] Excite(int length, in Tone tone)
    {
        var line = new float[length];
        var noise = new Noise(Noise.Seed(tone.Seed, (int)(tone.Frequency * 8)));
        double corner = Math.Clamp(Pluck, 0.05, 0.5);
        for (int i = 0; i < length; i++)
        {
            double step = i < corner * length ? 1 - corner : -corner;
            line[i] = (float)(step + Scratch * noise.Next());
        }
        // The filter runs round the loop twice, so that there is no jump where it starts.
        double cut = Bright * (0.35 + 0.65 * tone.Strength) * Math.Pow(tone.Frequency / 440, 0.2);
        float open = (float)(1 - Math.Exp(-2 * Math.PI * Math.Min(cut, 15000) / Rate));
        float first = 0,
            second = 0;
        for (int i = 0; i < 2 * length; i++)
        {
            first += open * (line[i % length] - first);
            second += open * (first - second);
            if (i >= length)
                line[i - length] = second * (float)tone.Strength * 0.7f;
        }
        return line;
    }
}
