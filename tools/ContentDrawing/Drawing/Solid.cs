using SkiaSharp;

namespace VEM.ContentBuilding.Drawing;

/// <summary>Outlines of simple solid forms, to be joined into limbs, hands and ornaments.</summary>
public static class Solid
{
    /// <summary>A tube with round ends.</summary>
    public static SKPath Tube(SKPoint a, SKPoint b, float radius)
    {
        SKPoint way = Curve.Unit(b - a),
            aside = Curve.Scaled(new SKPoint(-way.Y, way.X), radius),
            size = new(radius, radius);
        using var path = new SKPathBuilder();
        path.MoveTo(a + aside);
        path.LineTo(b + aside);
        path.ArcTo(size, 0, SKPathArcSize.Small, SKPathDirection.CounterClockwise, b - aside);
        path.LineTo(a - aside);
        path.ArcTo(size, 0, SKPathArcSize.Small, SKPathDirection.CounterClockwise, a + aside);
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

    /// <summary>Joins shapes that nothing else needs, and disposes of them.</summary>
    public static SKPath JoinOwned(params ReadOnlySpan<SKPath> shapes)
    {
        SKPath sum = Join(shapes);
        foreach (SKPath shape in shapes)
            shape.Dispose();
        return sum;
    }
}
