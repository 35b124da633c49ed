using SkiaSharp;

namespace VEM.ContentBuilding.Drawing;

/// <summary>Outlines of simple solid forms, to be joined into limbs, hands and ornaments.</summary>
public static class Solid
{
    /// <summary>A tapering tube with round ends.</summary>
    /// <param name="swell">How much thicker the tube is in its upper half than a straight one.</param>
    public static SKPath Tube(SKPoint a, float radiusA, SKPoint b, float radiusB, float swell = 0)
    {
        SKPoint way = b - a;
        float length = MathF.Max(way.Length, 0.01f);
        way = Curve.Scaled(way, 1 / length);
        var side = new SKPoint(-way.Y, way.X);
        SKPoint On(float t, float radius) => a + Curve.Scaled(way, t * length) + Curve.Scaled(side, radius);
        float middle = radiusA + (radiusB - radiusA) * 0.4f + swell;
        using var path = new SKPathBuilder();
        path.MoveTo(On(0, radiusA));
        path.QuadTo(On(0.4f, middle + swell), On(1, radiusB));
        path.ArcTo(radiusB, radiusB, 0, SKPathArcSize.Small, SKPathDirection.CounterClockwise, On(1, -radiusB).X, On(1, -radiusB).Y);
        path.QuadTo(On(0.4f, -middle - swell), On(0, -radiusA));
        path.ArcTo(radiusA, radiusA, 0, SKPathArcSize.Small, SKPathDirection.CounterClockwise, On(0, radiusA).X, On(0, radiusA).Y);
        path.Close();
        return path.Detach();
    }

    public static SKPath Join(params ReadOnlySpan<SKPath> shapes)
    {
        var sum = new SKPath(shapes[0]);
        foreach (SKPath shape in shapes[1..])
        {
            SKPath? joined = sum.Op(shape, SKPathOp.Union);
            if (joined is null)
                continue;
            sum.Dispose();
            sum = joined;
        }
        return sum;
    }
}
