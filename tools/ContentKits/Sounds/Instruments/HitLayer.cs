namespace VEM.ContentBuilding.Sounds;

/// <summary>A tone or a band of noise that glides from one frequency to another while it swells and fades.</summary>
sealed class HitLayer
{
    /// <summary>The first and the last frequency. Set either the tone or the noise.</summary>
    public double[] Tone { get; init; } = [];
    public double[] Noise { get; init; } = [];

    /// <summary>How narrow the band of noise is.</summary>
    public double Focus { get; init; } = 0.8;

    /// <summary>The length of the glide in seconds. The frequency changes fastest at its beginning.</summary>
    public double Glide { get; init; } = 0.05;

    public double Delay { get; init; }
    public double Attack { get; init; } = 0.001;
    public double Hold { get; init; }

    /// <summary>Seconds until it is 60 dB softer.</summary>
    public double Fade { get; init; } = 0.3;
    public double Level { get; init; } = 0.5;

    public bool IsNoise => Noise.Length > 0;
    public double Length => Delay + Attack + Hold + Fade;

    public double At(double[] way, double time) =>
        way.Length < 2 ? way[0] : way[1] * Math.Pow(way[0] / way[1], Math.Exp(-3 * time / Glide));

    public float Loudness(double time)
    {
        if (time < Attack)
            return (float)(0.5 - 0.5 * Math.Cos(Math.PI * time / Attack));
        return (float)Math.Exp(-6.9 * Math.Max(0, time - Attack - Hold) / Fade);
    }
}
