using System.Globalization;
using SkiaSharp;

namespace VEM.ContentBuilding.Drawing;

/// <summary>Turns a list of points into a smooth path that runs through them.</summary>
/// <remarks>Points are written as "x,y x,y x,y!". An exclamation mark makes a sharp corner.</remarks>
public static class Curve
{
    public readonly record struct Knot(SKPoint At, bool Sharp);

    public static List<Knot> Read(string points)
    {
        var knots = new List<Knot>();
        foreach (Range part in points.AsSpan().Split(' '))
        {
            ReadOnlySpan<char> text = points.AsSpan(part).Trim();
            if (text.IsEmpty)
                continue;
            bool sharp = text[^1] == '!';
            if (sharp)
                text = text[..^1];
            int comma = text.IndexOf(',');
            float x = float.Parse(text[..comma], CultureInfo.InvariantCulture);
            float y = float.Parse(text[(comma + 1)..], CultureInfo.InvariantCulture);
            knots.Add(new Knot(new SKPoint(x, y), sharp));
        }
        return knots;
    }

    /// <summary>Completes a right half, given from its top centre to its bottom centre, with its mirror image.</summary>
    public static List<Knot> Mirror(List<Knot> half)
    {
        var whole = new List<Knot>(half);
        for (int i = half.Count - 1; i >= 0; i--)
        {
            if (MathF.Abs(half[i].At.X) < 0.01f)
                continue;
            whole.Add(half[i] with { At = new SKPoint(-half[i].At.X, half[i].At.Y) });
        }
        return whole;
    }

    /// <summary>Reads points that are given for the right side, and mirrors them if <paramref name="side"/> is -1.</summary>
    public static string OnSide(string points, int side) =>
        side > 0 ? points : string.Join(' ', points.Split(' ').Select(point => point[0] == '-' ? point[1..] : "-" + point));

    public static SKPath Path(List<Knot> knots, bool closed)
    {
        using var path = new SKPathBuilder();
        int count = knots.Count;
        path.MoveTo(knots[0].At);
        int pieces = closed ? count : count - 1;
        for (int i = 0; i < pieces; i++)
        {
            Knot from = knots[i],
                to = knots[(i + 1) % count];
            SKPoint? leave = Tangent(knots, i, closed),
                arrive = Tangent(knots, (i + 1) % count, closed);
            float third = SKPoint.Distance(from.At, to.At) / 3;
            SKPoint a = leave is { } l ? from.At + Scaled(l, third) : default;
            SKPoint b = arrive is { } r ? to.At - Scaled(r, third) : default;
            if (leave is null && arrive is null)
            {
                path.LineTo(to.At);
                continue;
            }
            if (leave is null)
                a = Between(from.At, b, 0.5f);
            if (arrive is null)
                b = Between(to.At, a, 0.5f);
            path.CubicTo(a, b, to.At);
        }
        if (closed)
            path.Close();
        return path.Detach();
    }

    /// <summary>The direction of the curve at a knot; null at a corner and at an open end.</summary>
    static SKPoint? Tangent(List<Knot> knots, int i, bool closed)
    {
        int count = knots.Count;
        if (knots[i].Sharp || (!closed && (i == 0 || i == count - 1)))
            return null;
        SKPoint before = knots[(i + count - 1) % count].At,
            here = knots[i].At,
            after = knots[(i + 1) % count].At;
        // Nearer neighbours weigh more, so that the curve doesn't overshoot beside two points that are close to each other.
        float d1 = MathF.Max(SKPoint.Distance(before, here), 0.01f),
            d2 = MathF.Max(SKPoint.Distance(here, after), 0.01f);
        SKPoint sum = Scaled(here - before, d2 / d1) + Scaled(after - here, d1 / d2);
        float length = MathF.Max(sum.Length, 0.01f);
        return Scaled(sum, 1 / length);
    }

    /// <summary>A polygon, or an open line of straight segments.</summary>
    public static SKPath Straight(ReadOnlySpan<SKPoint> points, bool closed = true)
    {
        using var path = new SKPathBuilder();
        path.AddPoly(points, closed);
        return path.Detach();
    }

    public static SKPoint Scaled(SKPoint p, float by) => new(p.X * by, p.Y * by);

    /// <summary>Returns everything that lies outside a shape which has been moved by dx and dy.</summary>
    public static SKPath Outside(SKPath shape, float dx, float dy)
    {
        var outside = new SKPath(shape);
        outside.Transform(SKMatrix.CreateTranslation(dx, dy));
        outside.FillType = shape.FillType == SKPathFillType.EvenOdd ? SKPathFillType.InverseEvenOdd : SKPathFillType.InverseWinding;
        return outside;
    }

    /// <summary>Returns the same direction with a length of 1.</summary>
    public static SKPoint Unit(SKPoint way) => Scaled(way, 1 / MathF.Max(way.Length, 1e-6f));

    /// <summary>Returns the rotation, in degrees, that turns a line which points down into this direction.</summary>
    public static float Tilt(SKPoint way) => MathF.Atan2(way.Y, way.X) * 180 / MathF.PI - 90;

    /// <summary>Returns a number that grows from 0 to 1 as t does, slowly at both ends.</summary>
    public static float Ease(float t)
    {
        t = Math.Clamp(t, 0, 1);
        return t * t * (3 - 2 * t);
    }

    public static SKPoint Between(SKPoint a, SKPoint b, float t) => new(a.X + (b.X - a.X) * t, a.Y + (b.Y - a.Y) * t);
}
