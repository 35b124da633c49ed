namespace VEM.Engine;

/// <summary>Keeps loud passages below a limit without clipping. Sound below the knee isn't changed.</summary>
struct SoftLimiter
{
    /// <summary>The fraction of the limit at which the limiter starts.</summary>
    const float Knee = 0.8f;
    const float Attack = 0.02f;
    const float Release = 0.0001f;

    float peak;

    /// <summary>The recent peak level.</summary>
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

    // Peaks that the gain didn't reduce in time are rounded off below the limit.
    static float Bend(float sample, float limit)
    {
        float knee = Knee * limit;
        float over = Math.Abs(sample) - knee;
        return over <= 0 ? sample : MathF.CopySign(knee + (limit - knee) * over / (over + limit - knee), sample);
    }
}
