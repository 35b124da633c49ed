namespace VEM.Core;

/// <summary>Lets what lies below show through a star-shaped hole, as wide as the range says.</summary>
public sealed class FadeUI : Component, IFade, IClip
{
    const int Points = 5;
    SKPath? hole;
    float shaped = -1;

    public float Range { get; set; }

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
        float reach = Stage.Size.Length() / 2 / 0.5f * 1.05f * Range;
        hole?.Dispose();
        using var builder = new SKPathBuilder();
        for (int i = 0; i < Points * 2; i++)
        {
            float radius = i % 2 == 0 ? reach : reach * 0.62f;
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

    protected override void OnDestroy() => hole?.Dispose();
}
