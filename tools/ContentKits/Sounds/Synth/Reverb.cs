namespace VEM.ContentBuilding.Sounds;

/// <summary>A reverb: eight delay lines that feed each other, each time a little softer and darker.</summary>
sealed class Reverb
{
    const int Lines = 8;
    static readonly int[] lengths = [1433, 1601, 1867, 2053, 2251, 2399, 2617, 2797];
    static readonly int[] diffusers = [142, 379, 107, 277];

    readonly float[][] lines = new float[Lines][];
    readonly float[] gains = new float[Lines];
    readonly float[] dark = new float[Lines];
    readonly float[][] spread = new float[2 * 4][];
    readonly float[] echo;
    readonly int[] at = new int[Lines];
    readonly int[] spreadAt = new int[8];
    readonly float damping;
    Biquad cutLeft = Biquad.HighPass(180);
    Biquad cutRight = Biquad.HighPass(180);
    int echoAt;

    /// <param name="seconds">How long it takes until a sound is 60 dB softer.</param>
    /// <param name="size">The size of the room; 1 is a hall.</param>
    /// <param name="damping">How much darker the sound gets each time, from 0 to 1.</param>
    public Reverb(double seconds, double size = 1, double damping = 0.35)
    {
        this.damping = (float)damping;
        for (int i = 0; i < Lines; i++)
        {
            lines[i] = new float[(int)(lengths[i] * size) | 1];
            gains[i] = (float)Math.Pow(10, -3 * lines[i].Length / (seconds * StereoBuffer.Rate));
        }
        for (int i = 0; i < spread.Length; i++)
            spread[i] = new float[diffusers[i % 4] + i / 4 * 23];
        echo = new float[(int)(StereoBuffer.Rate * 0.018 * size) * 2 + 2];
    }

    /// <summary>Replaces the sound with its reverb.</summary>
    public void Apply(StereoBuffer sound)
    {
        Span<float> outs = stackalloc float[Lines];
        for (int i = 0; i < sound.Length; i++)
        {
            float left = Diffuse(cutLeft.Next(Delay(sound.Left[i])), 0);
            float right = Diffuse(cutRight.Next(Delay(sound.Right[i])), 4);
            float sum = 0;
            for (int k = 0; k < Lines; k++)
            {
                float heard = lines[k][at[k]];
                dark[k] += (heard - dark[k]) * (1 - damping);
                outs[k] = dark[k] * gains[k];
                sum += outs[k];
            }
            sum *= 2f / Lines;
            for (int k = 0; k < Lines; k++)
            {
                lines[k][at[k]] = outs[k] - sum + (k % 2 == 0 ? left : right);
                if (++at[k] == lines[k].Length)
                    at[k] = 0;
            }
            sound.Left[i] = 0.35f * (outs[0] - outs[2] + outs[4] - outs[6] + 0.5f * (outs[1] - outs[5]));
            sound.Right[i] = 0.35f * (outs[1] - outs[3] + outs[5] - outs[7] + 0.5f * (outs[2] - outs[6]));
        }
    }

    // The reverb starts slightly after the sound itself, which keeps the sound clear.
    float Delay(float sample)
    {
        float before = echo[echoAt];
        echo[echoAt] = sample;
        if (++echoAt == echo.Length)
            echoAt = 0;
        return before;
    }

    float Diffuse(float sample, int first)
    {
        for (int k = first; k < first + 4; k++)
        {
            float[] line = spread[k];
            float old = line[spreadAt[k]];
            float now = sample - 0.6f * old;
            line[spreadAt[k]] = now;
            if (++spreadAt[k] == line.Length)
                spreadAt[k] = 0;
            sample = old + 0.6f * now;
        }
        return sample;
    }
}
