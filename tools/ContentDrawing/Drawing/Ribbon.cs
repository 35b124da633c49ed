using SkiaSharp;

namespace VEM.ContentBuilding.Drawing;

/// <summary>Lines that have a width.</summary>
static class Ribbon
{
    /// <summary>Returns the outline of a line that is widest in its middle; null if the line is too short.</summary>
    /// <param name="start">The width at the start as a fraction of the full width; <paramref name="end"/> likewise.</param>
    public static SKPath? Swelling(SKPath line, float width, float start, float end) => Along(line, t => width * Pressure(t, start, end));

    /// <summary>Returns the outline of a line whose width changes along its way, from 0 to 1; null if the line is too short.</summary>
    public static SKPath? Along(SKPath line, Func<float, float> width)
    {
        using var measure = new SKPathMeasure(line);
        float length = measure.Length;
        if (length < 0.5f)
            return null;
        int steps = Math.Clamp((int)(length / 2), 6, 160);
        var left = new SKPoint[steps + 1];
        var right = new SKPoint[steps + 1];
        for (int i = 0; i <= steps; i++)
        {
            float t = (float)i / steps;
            measure.GetPositionAndTangent(length * t, out SKPoint at, out SKPoint way);
            float half = width(t) / 2;
            left[i] = new SKPoint(at.X - way.Y * half, at.Y + way.X * half);
            right[steps - i] = new SKPoint(at.X + way.Y * half, at.Y - way.X * half);
        }
        return Curve.Straight([.. left, .. right]);
    }

    static float Pressure(float t, float start, float end)
    {
        float rise = start + (1 - start) * Curve.Ease(t / 0.4f),
            fall = end + (1 - end) * Curve.Ease((1 - t) / 0.5f);
        return MathF.Min(rise, fall);
    }
}
