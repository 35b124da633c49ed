namespace VEM.ContentBuilding.Sounds;

/// <summary>Electric pianos and glass bells, by frequency modulation of sines.</summary>
sealed class FmInstrument : Instrument
{
    /// <summary>The frequencies of the carrier and the modulator, as multiples of the note's.</summary>
    public double Carrier { get; init; } = 1;
    public double Modulator { get; init; } = 1;

    /// <summary>The modulation index of a strong stroke, and how many seconds it takes to fade.</summary>
    public double Index { get; init; } = 1.5;
    public double IndexFade { get; init; } = 1;

    /// <summary>A second, short pair of sines for the attack: the modulator's frequency, its index, and the level.</summary>
    public double[] Tine { get; init; } = [];

    public double Attack { get; init; } = 0.002;
    public double Ring { get; init; } = 4;
    public double Damper { get; init; } = 0.25;

    protected override double Length(in Tone tone) => Math.Min(tone.Seconds, Rings(tone)) + Damper;

    double Rings(in Tone tone) => Ring * Math.Clamp(Math.Pow(330 / tone.Frequency, 0.4), 0.4, 1.6);

    protected override void Make(Span<float> sound, in Tone tone)
    {
        int held = Frames(Math.Min(tone.Seconds, Rings(tone)));
        double step = 2 * Math.PI * tone.Frequency / Rate;
        double fade = Fade(Rings(tone)),
            indexFade = Fade(IndexFade),
            release = Fade(Damper),
            tineFade = Fade(0.25);
        double level = 0.35 * tone.Strength,
            index = Index * Math.Pow(tone.Strength, 1.5);
        double tine = Tine.Length == 3 ? Tine[2] * tone.Strength * tone.Strength * 0.35 : 0;
        for (int i = 0; i < sound.Length; i++)
        {
            double at = i * step;
            double value = level * Math.Sin(Carrier * at + index * Math.Sin(Modulator * at));
            if (tine > 0.0001)
                value += tine * Math.Sin(at + Tine[1] * Math.Sin(Tine[0] * at));
            sound[i] = (float)value;
            index *= indexFade;
            tine *= tineFade;
            level *= i < held ? fade : release;
        }
        Smooth(sound, Attack, 0.01);
    }
}
