using System.Collections.Concurrent;

namespace VEM.ContentBuilding.Sounds;

/// <summary>
/// Wind and bowed instruments, pads and basses: a waveform made of harmonics, darker in soft notes and brighter in strong ones.
/// </summary>
sealed class WaveInstrument : Instrument
{
    const int TableBits = 11;
    const int TableSize = 1 << TableBits;
    const int Step = 32;
    const float Follower = 0.6f;

    readonly ConcurrentDictionary<int, (float[] Dark, float[] Bright)> tables = new();

    /// <summary>The levels of the first harmonics. The others follow <see cref="Slope"/>.</summary>
    public double[] Harmonics { get; init; } = [1];

    /// <summary>How many decibels softer the other harmonics are with each octave; 0 leaves them out.</summary>
    public double Slope { get; init; }

    /// <summary>The frequencies above which soft and strong notes have fewer harmonics, in the middle octave.</summary>
    public double Dark { get; init; } = 1200;
    public double Bright { get; init; } = 3500;

    public double Attack { get; init; } = 0.02;
    public double Decay { get; init; } = 0.3;
    public double Sustain { get; init; } = 0.8;
    public double Release { get; init; } = 0.15;

    /// <summary>The number of players in unison, and how far they are out of tune, in hundredths of a semitone.</summary>
    public int Players { get; init; } = 1;
    public double Detune { get; init; }

    /// <summary>The depth in hundredths of a semitone. The vibrato starts shortly after the note.</summary>
    public double Vibrato { get; init; }
    public double VibratoSpeed { get; init; } = 5.2;

    /// <summary>How far below its pitch a note begins, in hundredths of a semitone.</summary>
    public double Scoop { get; init; }

    /// <summary>The level of the breath noise.</summary>
    public double Breath { get; init; }

    protected override double Length(in Tone tone) => tone.Seconds + Release;

    protected override void Make(Span<float> sound, in Tone tone)
    {
        (float[] dark, float[] bright) = tables.GetOrAdd((int)Math.Round(tone.Frequency * 16), key => MakeTables(key / 16.0));
        int held = Frames(tone.Seconds);
        var noise = new Noise(Noise.Seed(tone.Seed, held));
        // Phases are counted in fractions of 2^32, so that they wrap around by themselves.
        Span<uint> places = stackalloc uint[Players];
        Span<uint> steps = stackalloc uint[Players];
        var speeds = new double[Players];
        for (int i = 0; i < Players; i++)
        {
            // The other players are softer than the first and start at random phases, so that the tone never cancels itself out.
            places[i] = i == 0 ? 0 : (uint)((noise.Next() + 1) * int.MaxValue);
            double cents = i == 0 ? 0 : Detune * (i % 2 == 0 ? 1 : -1) * ((i + 1) / 2) / (Players / 2) + noise.Next() * 2;
            speeds[i] = tone.Frequency * Math.Pow(2, cents / 1200) / Rate * uint.MaxValue;
        }
        double sway = noise.Next() * Math.PI,
            speed = VibratoSpeed * (1 + 0.07 * noise.Next());
        float shine = (float)Math.Clamp(tone.Strength * tone.Strength * 1.2, 0, 1);
        float loud = (float)(tone.Strength / Math.Sqrt(Players));
        float level = 0;
        for (int start = 0; start < sound.Length; start += Step)
        {
            double time = start / (double)Rate;
            double bend = Bend(time, sway, speed);
            float goal = loud * Envelope(time, held / (double)Rate);
            float mix = shine * Math.Clamp(goal / loud * 1.1f, 0, 1);
            int end = Math.Min(start + Step, sound.Length);
            for (int k = 0; k < steps.Length; k++)
                steps[k] = (uint)(speeds[k] * bend);
            for (int i = start; i < end; i++)
            {
                level += (goal - level) / Step;
                float sum = 0;
                for (int k = 0; k < places.Length; k++)
                {
                    sum += (k == 0 ? 1 : Follower) * Read(dark, bright, mix, places[k]);
                    places[k] += steps[k];
                }
                sound[i] = level * sum;
            }
        }
        if (Breath > 0)
            AddBreath(sound, tone, ref noise);
        Smooth(sound, 0.001, 0.005);
    }

    static float Read(float[] dark, float[] bright, float mix, uint place)
    {
        const int Rest = 32 - TableBits;
        int at = (int)(place >> Rest);
        float part = (place & ((1u << Rest) - 1)) * (1f / (1u << Rest));
        float soft = dark[at] + part * (dark[at + 1] - dark[at]);
        float strong = bright[at] + part * (bright[at + 1] - bright[at]);
        return soft + mix * (strong - soft);
    }

    double Bend(double time, double sway, double speed)
    {
        double depth = Vibrato * Math.Clamp((time - 0.18) / 0.35, 0, 1);
        double cents = depth * Math.Sin(2 * Math.PI * speed * time + sway) - Scoop * Math.Exp(-time / 0.03);
        return Math.Pow(2, cents / 1200);
    }

    float Envelope(double time, double held)
    {
        double level = Shape(Math.Min(time, held));
        if (time > held)
            level *= Math.Exp(-4.5 * (time - held) / Release);
        return (float)level;
    }

    double Shape(double time)
    {
        if (time < Attack)
            return Math.Sin(time / Attack * Math.PI / 2);
        return Sustain + (1 - Sustain) * Math.Exp(-(time - Attack) / Decay);
    }

    // Breath noise is coloured by the pipe: it is strongest around the note and its octave.
    void AddBreath(Span<float> sound, in Tone tone, ref Noise noise)
    {
        Biquad low = Biquad.BandPass(tone.Frequency * 1.01, 3);
        Biquad high = Biquad.BandPass(Math.Min(tone.Frequency * 2.6, 6000), 1.2);
        float gain = (float)(Breath * tone.Strength);
        for (int i = 0; i < sound.Length; i++)
        {
            double time = i / (double)Rate;
            float air = noise.Next();
            float chiff = 1 + 2.5f * MathF.Exp((float)(-time / 0.04));
            sound[i] += gain * chiff * Envelope(time, tone.Seconds) * (low.Next(air) + 0.35f * high.Next(air));
        }
    }

    (float[] Dark, float[] Bright) MakeTables(double frequency)
    {
        double follow = Math.Pow(frequency / 440, 0.35);
        return (MakeTable(frequency, Dark * follow), MakeTable(frequency, Bright * follow));
    }

    float[] MakeTable(double frequency, double cut)
    {
        var table = new float[TableSize + 1];
        double power = 0;
        for (int n = 1; n * frequency < 14000 && (n <= Harmonics.Length || Slope != 0); n++)
        {
            double level =
                n <= Harmonics.Length
                    ? Harmonics[n - 1]
                    : Harmonics[^1] * Math.Pow(10, Slope / 20 * Math.Log2(n / (double)Harmonics.Length));
            double over = n * frequency / cut;
            level /= Math.Sqrt(1 + over * over * over * over);
            if (Math.Abs(level) < 0.0003)
                continue;
            power += level * level / 2;
            double phase = n * n * 0.9;
            for (int i = 0; i < TableSize; i++)
                table[i] += (float)(level * Math.Sin(2 * Math.PI * n * i / TableSize + phase));
        }
        float gain = (float)(0.25 / Math.Sqrt(power + 1e-9));
        for (int i = 0; i < TableSize; i++)
            table[i] *= gain;
        table[TableSize] = table[0];
        return table;
    }
}
