namespace VEM.ContentBuilding.Rig;

/// <summary>A sine motion that fits into one loop of an animation without a jump.</summary>
/// <param name="Size">The amplitude.</param>
/// <param name="Phase">Where in the swing the loop begins, from 0 to 1.</param>
/// <param name="Times">How often it swings in one loop.</param>
public sealed record Swing(float Size, float Phase = 0, int Times = 1)
{
    /// <summary>Keys at the turning points, and at both ends of the loop.</summary>
    public IEnumerable<(float Time, float Value, object? Curve)> Keys(float duration)
    {
        var times = new List<float> { 0 };
        for (int half = 0; half <= 2 * (Times + 1); half++)
        {
            float time = (0.25f + half * 0.5f - Phase) / Times * duration;
            if (time > duration * 0.004f && time < duration * 0.996f)
                times.Add(time);
        }
        times.Add(duration);
        for (int i = 0; i < times.Count; i++)
        {
            object? curve =
                i == times.Count - 1 ? null
                : i > 0 && i < times.Count - 2 ? "sine"
                : Handles(times[i], times[i + 1], duration);
            yield return (MathF.Round(times[i], 3), MathF.Round(At(times[i], duration), 3), curve);
        }
    }

    float Angle(float time, float duration) => (time / duration * Times + Phase) * 2 * MathF.PI;

    float At(float time, float duration) => Size * MathF.Sin(Angle(time, duration));

    /// <summary>Approximates the sine between two times by a cubic curve with the same slopes.</summary>
    float[] Handles(float from, float to, float duration)
    {
        float change = At(to, duration) - At(from, duration),
            third = (to - from) / 3;
        if (MathF.Abs(change) < 1e-4f)
            return [0.333f, 0.333f, 0.667f, 0.667f];
        float Slope(float time) => Size * MathF.Cos(Angle(time, duration)) * 2 * MathF.PI * Times / duration;
        return [0.333f, MathF.Round(Slope(from) * third / change, 4), 0.667f, MathF.Round(1 - Slope(to) * third / change, 4)];
    }

    public ValueKey[] Turn(float duration) => [.. Keys(duration).Select(k => new ValueKey(k.Time, k.Value, k.Curve))];

    public PointKey[] Sideways(float duration) => [.. Keys(duration).Select(k => new PointKey(k.Time, k.Value, 0, k.Curve))];

    public PointKey[] Up(float duration) => [.. Keys(duration).Select(k => new PointKey(k.Time, 0, k.Value, k.Curve))];
}
