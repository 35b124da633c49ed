namespace VEM.ContentBuilding.Sounds;

/// <summary>Makes one player sound like several, and wider: adds copies whose delays change slowly and differently for each ear.</summary>
static class Chorus
{
    const double Middle = 0.011;
    const double Sway = 0.0035;
    const double Speed = 0.6;

    /// <param name="amount">From 0 to 1.</param>
    /// <param name="origin">
    /// Where the loop begins. The delays change in full cycles over the loop, so that its end fits its beginning.
    /// </param>
    /// <param name="loop">The loop's length; 0 for sounds without a loop.</param>
    public static void Apply(StereoBuffer sound, float amount, int origin = 0, int loop = 0)
    {
        double turns = loop > 0 ? Math.Max(1, Math.Round(loop * Speed / StereoBuffer.Rate)) / loop : Speed / StereoBuffer.Rate;
        float[] left = sound.Left.AsSpan().ToArray();
        float[] right = sound.Right.AsSpan().ToArray();
        for (int i = 0; i < sound.Length; i++)
        {
            double turn = (i - origin) * turns;
            sound.Left[i] = Blend(left[i], Read(left, i, turn) - 0.4f * Read(right, i, turn + 0.6), amount);
            sound.Right[i] = Blend(right[i], Read(right, i, turn + 0.33) - 0.4f * Read(left, i, turn + 0.85), amount);
        }
    }

    static float Blend(float dry, float wet, float amount) => (dry + amount * wet) / MathF.Sqrt(1 + amount * amount);

    static float Read(float[] sound, int now, double turn)
    {
        double place = now - StereoBuffer.Rate * (Middle + Sway * Math.Sin(2 * Math.PI * turn));
        int at = (int)place;
        if (place < 1)
            return 0;
        float part = (float)(place - at);
        return sound[at] + part * (sound[at + 1] - sound[at]);
    }
}
