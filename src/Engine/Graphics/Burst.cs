using SkiaSharp;

namespace VEM.Engine;

/// <summary>Small pictures that fly apart from the object's middle, once, whenever it appears.</summary>
public sealed class Burst : Graphic
{
    /// <summary>Spreads any number of directions evenly, in radians.</summary>
    const float GoldenAngle = 2.399963f;

    SKRect[] regions = [];
    SKRotationScaleMatrix[] places = [];
    SKColor[] colors = [];
    SKPaint? paint;
    float time;

    public Sprite? Sprite { get; set; }

    /// <summary>A built-in picture by its path.</summary>
    public string Picture
    {
        get => Sprite?.Name ?? "";
        set => Sprite = Pictures.Get(value);
    }

    public int Count { get; set; } = 12;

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
        float part = time / Seconds;
        if (Sprite is null || part >= 1)
            return;
        if (places.Length != Count)
            (regions, places, colors) = (new SKRect[Count], new SKRotationScaleMatrix[Count], new SKColor[Count]);
        SKColor color = painter.Fade(Tinted(Color));
        Array.Fill(regions, Sprite.Region);
        Array.Fill(colors, color.WithAlpha((byte)(color.Alpha * Math.Min(1, 2 - part * 2))));
        for (int i = 0; i < Count; i++)
            places[i] = PlaceOf(i, part, Sprite);
        paint ??= new SKPaint();
        painter.Canvas.DrawAtlas(Sprite.Image, regions, places, colors, SKBlendMode.Modulate, new SKSamplingOptions(SKFilterMode.Linear), paint);
    }

    SKRotationScaleMatrix PlaceOf(int i, float part, Sprite sprite)
    {
        // Every third is slow, every second small.
        float way = Reach * (0.5f + 0.25f * (i % 3)) * Easing.At(Ease.OutCubic, part);
        float size = Size * (0.6f + 0.4f * (i % 2)) * (1 - part * part) / sprite.PixelsPerUnit;
        (float sin, float cos) = MathF.SinCos(i * GoldenAngle);
        SKRect area = Place.Rect.ToDrawing();
        return SKRotationScaleMatrix.Create(
            size,
            (i + part * Spin) * MathF.PI / 180,
            area.MidX + cos * way,
            area.MidY + sin * way + Fall * part * part,
            sprite.Region.Width / 2,
            sprite.Region.Height / 2
        );
    }

    protected internal override void OnDestroy() => paint?.Dispose();
}
