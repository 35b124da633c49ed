namespace VEM.Engine;

/// <summary>Keeps loud moments below a limit without clipping. What stays under the knee passes untouched.</summary>
struct SoftLimiter
{
    /// <summary>The part of the limit from which on it acts.</summary>
    const float Knee = 0.8f;
    const float Attack = 0.02f;
    const float Release = 0.0001f;

    float peak;

    /// <summary>How far the sound has reached of late.</summary>
    public readonly float Peak => Math.Min(peak, 1);

    /// <param name="limit">Up to 1, which is full scale.</param>
    public void Apply(Span<float> stereo, float limit)
    {
        float knee = Knee * limit;
        for (int i = 0; i < stereo.Length; i += 2)
        {
            float now = Math.Max(Math.Abs(stereo[i]), Math.Abs(stereo[i + 1]));
            peak += (now - peak) * (now > peak ? Attack : Release);
            if (peak <= knee && now <= knee)
                continue;
            float gain = Math.Min(1, knee / peak);
            stereo[i] = Bend(stereo[i] * gain, limit);
            stereo[i + 1] = Bend(stereo[i + 1] * gain, limit);
        }
    }

    // What the gain did not catch in time bends towards the limit instead of breaking there.
    static float Bend(float sample, float limit)
    {
        float knee = Knee * limit;
        float over = Math.Abs(sample) - knee;
        return over <= 0 ? sample : MathF.CopySign(knee + (limit - knee) * over / (over + limit - knee), sample);
    }
}
