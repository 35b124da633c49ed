using System.Numerics;
using SkiaSharp;

namespace VEM.Engine;

public enum FillMode
{
    None,
    Horizontal,
    Vertical,
    Radial,
}

/// <summary>Shows a sprite, stretched to the object's rectangle.</summary>
public class Image : Graphic, IOwnSize
{
    string picture = "";

    public Sprite? Sprite { get; set; }

    /// <summary>A built-in picture by its path, such as <c>Kit/Window</c>.</summary>
    public string Picture
    {
        get => picture;
        set
        {
            picture = value;
            Sprite = value.Length == 0 ? null : Pictures.Need(value, this);
        }
    }

    /// <summary>Whether the sprite keeps its proportions and leaves the rest of the rectangle empty.</summary>
    public bool KeepShape { get; set; }
    public SKBlendMode Blend { get; set; } = SKBlendMode.SrcOver;
    public FillMode Fill { get; set; }

    /// <summary>How much of the sprite is visible, from 0 to 1, starting at the left, at the bottom, or clockwise at the top.</summary>
    public float FillAmount { get; set; } = 1;

    /// <summary>The part of the sprite that is shown: left, bottom, width and height, from 0 to 1.</summary>
    public Box? Part { get; set; }

    /// <summary>How many degrees it is slanted to the right, relative to its lower edge.</summary>
    public float Slant { get; set; }

    /// <summary>How far the picture is blurred, in units.</summary>
    public float Blur { get; set; }

    void IOwnSize.TakeOwnSize() => SetNativeSize();

    /// <summary>Resizes the object to the sprite's size.</summary>
    public void SetNativeSize()
    {
        if (Sprite is not null)
            Place.SizeDelta = SizeOf(Sprite);
    }

    protected internal override SKRect Extent => Blur <= 0 && Slant == 0 ? Place.Rect.ToDrawing() : SKRect.Empty;

    protected internal override int? Appearance =>
        HashCode.Combine(Sprite, KeepShape, Blend, HashCode.Combine(Fill, FillAmount), Part, Slant, Blur);

    protected internal override void Paint(Painter painter)
    {
        if (Sprite is null || Color.Alpha == 0)
            return;
        if (Blur <= 0 && Slant == 0)
        {
            PaintSprite(painter);
            return;
        }
        int before = painter.Canvas.Save();
        float lean = MathF.Tan(float.DegreesToRadians(Slant));
        painter.Canvas.Translate(-Place.Rect.Bottom * lean, 0);
        painter.Canvas.Skew(-lean, 0);
        if (Blur > 0)
        {
            using var filter = SKImageFilter.CreateBlur(Blur, Blur, SKShaderTileMode.Clamp);
            using var blurred = new SKPaint { ImageFilter = filter };
            painter.Canvas.SaveLayer(blurred);
        }
        PaintSprite(painter);
        painter.Canvas.RestoreToCount(before);
    }

    void Draw(Painter painter, SKRect area)
    {
        if (Part is { } part)
            painter.DrawPart(Sprite!, part, area, Tinted(Color), Blend);
        else
            painter.Draw(Sprite!, area, Tinted(Color), Blend);
    }

    Vector2 SizeOf(Sprite sprite) => sprite.Size * (Part?.Size ?? Vector2.One);

    void PaintSprite(Painter painter)
    {
        SKRect area = Area(Sprite!);
        switch (Fill)
        {
            case FillMode.None:
                Draw(painter, area);
                break;
            case FillMode.Radial:
                PaintRadial(painter, area);
                break;
            default:
                PaintPart(painter, area);
                break;
        }
    }

    SKRect Area(Sprite sprite)
    {
        SKRect area = Place.Rect.ToDrawing();
        if (!KeepShape)
            return area;
        Vector2 size = SizeOf(sprite);
        float scale = Math.Min(area.Width / size.X, area.Height / size.Y);
        return SKRect.Create(area.MidX - size.X * scale / 2, area.MidY - size.Y * scale / 2, size.X * scale, size.Y * scale);
    }

    void PaintPart(Painter painter, SKRect area)
    {
        float amount = Math.Clamp(FillAmount, 0, 1);
        if (amount == 0)
            return;
        int before = painter.Canvas.Save();
        painter.Canvas.ClipRect(
            Fill == FillMode.Horizontal
                ? new SKRect(area.Left, area.Top, area.Left + area.Width * amount, area.Bottom)
                : new SKRect(area.Left, area.Bottom - area.Height * amount, area.Right, area.Bottom)
        );
        Draw(painter, area);
        painter.Canvas.RestoreToCount(before);
    }

    void PaintRadial(Painter painter, SKRect area)
    {
        int before = painter.Canvas.Save();
        using SKPath sector = Sector(area, FillAmount);
        painter.Canvas.ClipPath(sector, SKClipOperation.Intersect, true);
        Draw(painter, area);
        painter.Canvas.RestoreToCount(before);
    }

    /// <summary>The sector of an area from the top clockwise, like the area that a clock's hand passes over.</summary>
    internal static SKPath Sector(SKRect area, float amount)
    {
        float reach = new Vector2(area.Width, area.Height).Length() / 2 + 1;
        using var sector = new SKPathBuilder();
        sector.MoveTo(area.MidX, area.MidY);
        sector.ArcTo(
            SKRect.Create(area.MidX - reach, area.MidY - reach, reach * 2, reach * 2),
            -90,
            Math.Clamp(amount, 0, 0.9999f) * 360,
            false
        );
        sector.Close();
        return sector.Detach();
    }
}
