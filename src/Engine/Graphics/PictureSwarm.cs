using SkiaSharp;

namespace VEM.Engine;

/// <summary>Many small copies of one picture, each with a place and a light of its own, drawn at once.</summary>
public abstract class PictureSwarm : Graphic
{
    readonly SKPaint paint = new();
    SKRect[] regions = [];
    SKRotationScaleMatrix[] places = [];
    SKColor[] colors = [];

    public Sprite? Sprite { get; set; }

    /// <summary>A built-in picture by its path.</summary>
    public string Picture
    {
        get => Sprite?.Name ?? "";
        set => Sprite = Pictures.Get(value);
    }

    public int Count { get; set; }
    public SKBlendMode Blend { get; set; } = SKBlendMode.SrcOver;

    /// <summary>Where a copy is now, and how much of its opacity it has.</summary>
    protected abstract (SKRotationScaleMatrix Place, float Light) At(int copy, Sprite sprite);

    protected internal override void Paint(Painter painter)
    {
        if (Sprite is not { } sprite || Count <= 0)
            return;
        if (places.Length != Count)
            (regions, places, colors) = (new SKRect[Count], new SKRotationScaleMatrix[Count], new SKColor[Count]);
        Array.Fill(regions, sprite.Region);
        SKColor color = painter.Fade(Tinted(Color));
        for (int i = 0; i < Count; i++)
        {
            (places[i], float light) = At(i, sprite);
            colors[i] = color.WithAlpha((byte)(color.Alpha * light));
        }
        paint.BlendMode = Blend;
        painter.Canvas.DrawAtlas(
            sprite.Image,
            regions,
            places,
            colors,
            SKBlendMode.Modulate,
            new SKSamplingOptions(SKFilterMode.Linear),
            paint
        );
    }

    protected internal override void OnDestroy() => paint.Dispose();
}
