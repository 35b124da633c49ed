using SkiaSharp;

namespace VEM.Engine;

/// <summary>Small pictures that fly apart from the object's middle, once, whenever it appears.</summary>
public sealed class Burst : PictureSwarm
{
    /// <summary>Spreads any number of directions evenly, in radians.</summary>
    const float GoldenAngle = 2.399963f;

    float time;

    public Burst() => Count = 12;

    /// <summary>How far the fastest of them fly, in units.</summary>
    public float Reach { get; set; } = 120;

    /// <summary>How far they sink meanwhile.</summary>
    public float Fall { get; set; }
    public float Seconds { get; set; } = 0.6f;

    /// <summary>Degrees by which each turns on its way.</summary>
    public float Spin { get; set; } = 90;

    /// <summary>The size of the largest, compared with the picture's own.</summary>
    public float Size { get; set; } = 1;

    protected internal override void OnEnable() => time = 0;

    protected internal override void Update() => time += Clock.Delta;

    protected internal override void Paint(Painter painter)
    {
        if (time < Seconds)
            base.Paint(painter);
    }

    protected override (SKRotationScaleMatrix Place, float Light) At(int copy, Sprite sprite)
    {
        float part = time / Seconds;
        // Every third is slow, every second small.
        float way = Reach * (0.5f + 0.25f * (copy % 3)) * Easing.At(Ease.OutCubic, part);
        float size = Size * (0.6f + 0.4f * (copy % 2)) * (1 - part * part) / sprite.PixelsPerUnit;
        (float sin, float cos) = MathF.SinCos(copy * GoldenAngle);
        SKRect area = Place.Rect.ToDrawing();
        var place = SKRotationScaleMatrix.Create(
            size,
            (copy + part * Spin) * MathF.PI / 180,
            area.MidX + cos * way,
            area.MidY + sin * way + Fall * part * part,
            sprite.Region.Width / 2f,
            sprite.Region.Height / 2f
        );
        return (place, Math.Min(1, 2 - part * 2));
    }
}
