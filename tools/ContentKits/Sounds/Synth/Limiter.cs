namespace VEM.ContentBuilding.Sounds;

/// <summary>Lowers the volume smoothly around peaks, starting shortly before them.</summary>
static class Limiter
{
    const int Ahead = 240;
    const float Recover = 0.0002f;

    public static void Apply(StereoBuffer sound, float ceiling)
    {
        int length = sound.Length;
        var gains = new float[length + Ahead];
        Array.Fill(gains, 1);
        for (int i = 0; i < length; i++)
        {
            float peak = Math.Max(Math.Abs(sound.Left[i]), Math.Abs(sound.Right[i]));
            if (peak > ceiling)
                gains[i] = ceiling / peak;
        }
        // The volume falls in a straight line before the peak and rises slowly after it.
        for (int i = length - 2; i >= 0; i--)
            gains[i] = Math.Min(gains[i], gains[i + 1] + 1f / Ahead);
        for (int i = 1; i < length; i++)
            gains[i] = Math.Min(gains[i], gains[i - 1] + Recover);
        for (int i = 0; i < length; i++)
        {
            sound.Left[i] *= gains[i];
            sound.Right[i] *= gains[i];
        }
    }
}
