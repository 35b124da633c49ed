namespace VEM.Engine;

/// <summary>Keeps loud moments below full scale without clipping. What stays under the knee passes untouched.</summary>
struct SoftLimiter
{
    const float Knee = 0.8f;
    const float Attack = 0.02f;
    const float Release = 0.0001f;

    float peak;

    public void Apply(Span<float> stereo)
    {
        for (int i = 0; i < stereo.Length; i += 2)
        {
            float now = Math.Max(Math.Abs(stereo[i]), Math.Abs(stereo[i + 1]));
            peak += (now - peak) * (now > peak ? Attack : Release);
            if (peak <= Knee && now <= Knee)
                continue;
            float gain = Math.Min(1, Knee / peak);
            stereo[i] = Bend(stereo[i] * gain);
            stereo[i + 1] = Bend(stereo[i + 1] * gain);
        }
    }

    // What the gain did not catch in time bends towards full scale instead of breaking there.
    static float Bend(float sample)
    {
        float over = Math.Abs(sample) - Knee;
        return over <= 0 ? sample : MathF.CopySign(Knee + (1 - Knee) * over / (over + 1 - Knee), sample);
    }
}
