using SkiaSharp;

namespace VEM.Engine;

/// <summary>
/// A rectangle of whole pixels with a vertical gradient between the colours of its vertices. Without a graphics card it takes a quarter of
/// the time of a gradient's shader, and most screens have a large gradient.
/// </summary>
sealed class GradientPatch : IDisposable
{
    /// <summary>Colours of different opacity don't change evenly, so one step would be visibly darker in its middle.</summary>
    const int Steps = 8;

    readonly SKPaint paint = new() { Color = SKColors.White };
    SKVertices? vertices;
    (SKRectI Area, float Top, float Bottom, SKColor From, SKColor To) made;

    /// <param name="top">Where the gradient begins, which can be above the area.</param>
    /// <param name="bottom">Where it ends.</param>
    public void Draw(SKCanvas canvas, SKRectI area, float top, float bottom, SKColor from, SKColor to)
    {
        if (vertices is null || made != (area, top, bottom, from, to))
        {
            made = (area, top, bottom, from, to);
            vertices?.Dispose();
            vertices = Make(made);
        }
        int before = canvas.Save();
        canvas.ResetMatrix();
        canvas.DrawVertices(vertices, SKBlendMode.Dst, paint);
        canvas.RestoreToCount(before);
    }

    // Apart, because a lambda's variables would take memory in every frame.
    static SKVertices Make((SKRectI Area, float Top, float Bottom, SKColor From, SKColor To) wanted) =>
        Make(wanted.Area, y => Painter.Mix(wanted.From, wanted.To, (y - wanted.Top) / (wanted.Bottom - wanted.Top)));

    internal static SKVertices Make(SKRect area, Func<float, SKColor> colorAt)
    {
        var corners = new SKPoint[2 * Steps + 2];
        var colors = new SKColor[corners.Length];
        for (int i = 0; i < corners.Length; i++)
        {
            float y = area.Top + area.Height * (i / 2) / Steps;
            corners[i] = new SKPoint(i % 2 == 0 ? area.Left : area.Right, y);
            colors[i] = colorAt(y);
        }
        return SKVertices.CreateCopy(SKVertexMode.TriangleStrip, corners, colors);
    }

    public void Dispose()
    {
        vertices?.Dispose();
        paint.Dispose();
    }
}
