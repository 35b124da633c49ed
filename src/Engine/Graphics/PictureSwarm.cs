using SkiaSharp;

namespace VEM.Engine;

/// <summary>Draws many small copies of one picture at once, each with its own position and opacity.</summary>
public abstract class PictureSwarm : Graphic, IPausable
{
    /// <summary>On a software surface Skia stops at the first copy with the size 0 and doesn't draw the others.</summary>
    const float Unseen = 0.001f;

    readonly SKPaint paint = new();
    SKRect[] regions = [];
    SKRotationScaleMatrix[] places = [];
    SKColor[] colors = [];

    public Sprite? Sprite { get; set; }

    /// <summary>A built-in picture by its path.</summary>
    public string Picture
    {
        get => Sprite?.Name ?? "";
        set => Sprite = Pictures.Need(value, this);
    }

    public int Count { get; set; }
    public SKBlendMode Blend { get; set; } = SKBlendMode.SrcOver;

    public bool IsPaused { get; private set; }

    /// <summary>Whether they also move while the game is paused.</summary>
    public bool RealTime { get; set; }

    /// <summary>How many seconds they have been moving.</summary>
    protected double Time { get; set; }

    /// <param name="At">The position of its middle, y down.</param>
    /// <param name="Size">Relative to the size of the picture. Copies with the size 0 are invisible.</param>
    /// <param name="Turn">The rotation in radians, clockwise.</param>
    /// <param name="Light">The opacity, relative to that of the picture.</param>
    protected readonly record struct Copy(SKPoint At, float Size, float Turn, SKColor Color, float Light);

    /// <summary>The current state of a copy.</summary>
    protected abstract Copy At(int copy, Sprite sprite);

    public void Pause() => IsPaused = true;

    public void Resume() => IsPaused = false;

    /// <summary>A random number from 0 to 1 that never changes for a particle.</summary>
    protected static float Chance(int particle, int kind)
    {
        uint hash = (uint)(particle * 374761393 + kind * 668265263);
        hash = (hash ^ (hash >> 13)) * 1274126177;
        return ((hash ^ (hash >> 16)) & 0xffff) / 65535f;
    }

    protected internal override void Update()
    {
        if (!IsPaused)
            Time += RealTime ? Clock.RealDelta : Clock.Delta;
    }

    /// <summary>Each copy by itself, because they can be scattered over the whole picture.</summary>
    internal override void AddTo(PictureChanges changes, Painter painter)
    {
        for (int i = 0; i < Count && Sprite is not null; i++)
        {
            Copy copy = At(i, Sprite);
            float reach = copy.Size * Sprite.Size.Length() / 2;
            if (copy is { Size: > 0, Light: > 0 })
                changes.Add(null, painter.VisiblePixels(SKRect.Create(copy.At.X - reach, copy.At.Y - reach, 2 * reach, 2 * reach)));
        }
    }

    protected internal override void Paint(Painter painter)
    {
        if (Sprite is not { } sprite || Count <= 0)
            return;
        if (places.Length != Count)
        {
            regions = new SKRect[Count];
            places = new SKRotationScaleMatrix[Count];
            colors = new SKColor[Count];
        }
        Array.Fill(regions, sprite.Region);
        SKPoint middle = new(sprite.Region.Width / 2f, sprite.Region.Height / 2f);
        for (int i = 0; i < Count; i++)
        {
            Copy copy = At(i, sprite);
            float size = Math.Max(copy.Size, Unseen);
            places[i] = SKRotationScaleMatrix.Create(size / sprite.PixelsPerUnit, copy.Turn, copy.At.X, copy.At.Y, middle.X, middle.Y);
            SKColor color = painter.Fade(Tinted(copy.Color));
            colors[i] = color.WithAlpha((byte)(color.Alpha * Math.Clamp(copy.Light, 0, 1)));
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

    public override void Dispose() => paint.Dispose();
}
