namespace VEM.ContentBuilding.Portraits;

/// <summary>
/// The surface of one lock. A place on it is given by how far it lies across the lock (0 is the left edge, 1 the right one) and along it
/// (0 is the root, 1 the tip), so that whatever is painted on the lock flows with it.
/// </summary>
sealed class Blade(SKPoint[] left, SKPoint[] right) : IDisposable
{
    public const int Steps = 72;

    public SKPath Shape { get; } = Curve.Straight([.. left, .. right.Reverse()]);

    public SKPoint At(float across, float along)
    {
        float step = Math.Clamp(along, 0, 1) * Steps;
        int whole = Math.Min((int)step, Steps - 1);
        return Curve.Between(
            Curve.Between(left[whole], right[whole], across),
            Curve.Between(left[whole + 1], right[whole + 1], across),
            step - whole
        );
    }

    /// <summary>A line that flows with the hair.</summary>
    public SKPath Hair(float across, float from, float to) => Curve.Straight(Along(from, to, _ => across), closed: false);

    /// <summary>A shape that flows with the hair and is pointed at both ends.</summary>
    /// <param name="half">Half of its greatest width, as a fraction of the lock's.</param>
    /// <param name="belly">Where between its ends it is widest.</param>
    public SKPath Streak(float across, float from, float to, float half, float belly = 0.4f)
    {
        float Wide(float t) => half * MathF.Sin(MathF.PI / 2 * (t < belly ? t / belly : (1 - t) / (1 - belly)));
        return Curve.Straight([.. Along(from, to, t => across - Wide(t)), .. Along(from, to, t => across + Wide(t)).Reverse()]);
    }

    /// <summary>The part of the lock between one of its edges and a line whose distance from it changes along the lock.</summary>
    public SKPath Side(bool isRight, Func<float, float> depth) =>
        Curve.Straight([.. Along(0, 1, _ => isRight ? 1 : 0), .. Along(0, 1, t => isRight ? 1 - depth(t) : depth(t)).Reverse()]);

    /// <summary>The end of the lock, from the given place on.</summary>
    public SKPath End(float from) => Curve.Straight([.. Along(from, 1, _ => 0), .. Along(from, 1, _ => 1).Reverse()]);

    SKPoint[] Along(float from, float to, Func<float, float> across)
    {
        int count = Math.Max(4, (int)((to - from) * Steps));
        var points = new SKPoint[count + 1];
        for (int i = 0; i <= count; i++)
        {
            float t = (float)i / count;
            points[i] = At(across(t), from + (to - from) * t);
        }
        return points;
    }

    public void Dispose() => Shape.Dispose();
}
