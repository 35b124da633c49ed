namespace VEM.Core;

/// <summary>Lets what lies below show through a star-shaped hole, as wide as the range says.</summary>
public sealed class FadeUI : Graphic, IFade, IClip
{
    const int Points = 5;

    /// <summary>The star's inner corners, as a part of its reach.</summary>
    const float Inner = 0.62f;
    readonly SKPaint rim = new()
    {
        IsAntialias = true,
        IsStroke = true,
        StrokeJoin = SKStrokeJoin.Round,
    };
    SKPath? hole;
    float shaped = -1;

    public float Range { get; set; }

    /// <summary>The width of the bright edge around the hole; what covers the screen takes half of it.</summary>
    public float Rim { get; set; }

    protected override void Paint(Painter painter)
    {
        if (Rim <= 0 || Range is <= 0 or >= 1)
            return;
        if (hole is null || shaped != Range)
            Shape();
        rim.StrokeWidth = Rim;
        rim.Color = painter.Fade(Color);
        painter.Canvas.DrawPath(hole!, rim);
    }

    void IClip.Clip(Painter painter)
    {
        if (Range <= 0)
            return;
        if (hole is null || shaped != Range)
            Shape();
        painter.Canvas.ClipPath(hole!, SKClipOperation.Difference, true);
    }

    public bool Accepts(Vector2 point) => Range < 1;

    void Shape()
    {
        shaped = Range;
        // At the end even the star's inner corners lie outside the picture.
        float reach = Stage.Size.Length() / 2 / Inner * 1.02f * Range;
        hole?.Dispose();
        using var builder = new SKPathBuilder();
        for (int i = 0; i < Points * 2; i++)
        {
            float radius = i % 2 == 0 ? reach : reach * Inner;
            float angle = MathF.PI * i / Points - MathF.PI / 2 + (1 - Range) * 0.8f;
            var corner = new SKPoint(MathF.Cos(angle) * radius, MathF.Sin(angle) * radius);
            if (i == 0)
                builder.MoveTo(corner);
            else
                builder.LineTo(corner);
        }
        builder.Close();
        hole = builder.Detach();
    }

    protected override void OnDestroy()
    {
        hole?.Dispose();
        rim.Dispose();
    }
}
