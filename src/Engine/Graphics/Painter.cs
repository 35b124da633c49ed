using System.Numerics;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>Draws graphics in their own coordinates: the origin is their pivot, lengths are stage units, y points down.</summary>
public sealed class Painter : IDisposable
{
    /// <summary>The smallest hidden area, in pixels, that is worth leaving out of a drawing.</summary>
    internal const float WorthLeavingOut = 160 * 160;

    /// <summary>
    /// For a graphic whose area is unknown: the fraction of the picture that must be hidden before the hidden part is left out.
    /// </summary>
    const float NearlyAll = 0.9f;

    /// <summary>A picture needs mipmaps if it is more than this many times as wide as it is drawn.</summary>
    internal const float Reduction = 2.2f;

    /// <summary>Pieces of a sliced picture that are not wider than this are not drawn.</summary>
    const float LeastPiece = 0.01f;

    static readonly SKSamplingOptions smooth = new(SKFilterMode.Linear);
    internal static readonly SKSamplingOptions Reduced = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    readonly SKPaint picturePaint = new() { IsAntialias = true };
    readonly Dictionary<uint, SKColorFilter> tints = [];
    Matrix3x2 matrix;

    /// <summary>For graphics that draw by themselves. Its matrix is already set to the graphic's coordinates.</summary>
    public SKCanvas Canvas { get; private set; } = null!;

    /// <summary>The combined opacity of the groups above the graphic.</summary>
    public float Alpha { get; internal set; } = 1;

    /// <summary>The combined tint of the groups above the graphic.</summary>
    internal SKColor Tint { get; set; } = SKColors.White;

    /// <summary>Pixels per unit in the current coordinates.</summary>
    public float PixelScale { get; private set; } = 1;

    /// <summary>From the stage (y up, origin in the middle) to the canvas.</summary>
    internal Matrix3x2 Device { get; set; } = Matrix3x2.Identity;

    /// <summary>For graphics that show other objects.</summary>
    internal StageRenderer Renderer { get; private set; } = null!;

    internal void Begin(StageRenderer renderer, SKCanvas canvas, Matrix3x2 toPixels)
    {
        Renderer = renderer;
        Canvas = canvas;
        Device = toPixels;
        Alpha = 1;
        Tint = SKColors.White;
    }

    internal void Enter(Place place)
    {
        Matrix3x2 world = place.World;
        matrix = Matrix3x2.CreateScale(1, -1) * world * Device;
        PixelScale = MathF.Sqrt(MathF.Abs(matrix.GetDeterminant()));
        Canvas.SetMatrix(ToSkia(matrix));
    }

    /// <summary>Paints a graphic in its own coordinates. Pixels that will be covered can be left out.</summary>
    internal void PaintAround(Graphic graphic, SKRect hidden)
    {
        SKRect all = PixelsOf(graphic);
        bool isKnown = !all.IsEmpty;
        if (!isKnown)
            all = PixelsInClip;
        if (hidden.Contains(all))
            return;
        SKRect inner = SKRect.Intersect(all, hidden);
        if (inner.Width * inner.Height < (isKnown ? WorthLeavingOut : NearlyAll * all.Width * all.Height))
        {
            graphic.Paint(this);
            return;
        }
        DrawAround(inner, all, (graphic, painter: this), static each => each.graphic.Paint(each.painter));
    }

    /// <summary>Draws something several times, each time within a part of its area, so that a rectangle in its middle is left out.</summary>
    internal void DrawAround<T>(SKRect inner, SKRect all, T drawn, Action<T> draw)
    {
        // The areas above, below, left and right of the inner one.
        ReadOnlySpan<SKRect> bands =
        [
            new(all.Left, all.Top, all.Right, inner.Top),
            new(all.Left, inner.Bottom, all.Right, all.Bottom),
            new(all.Left, inner.Top, inner.Left, inner.Bottom),
            new(inner.Right, inner.Top, all.Right, inner.Bottom),
        ];
        for (int i = 0; i < bands.Length; i++)
        {
            // The first one is drawn even if it is empty, so that a graphic's pictures count as shown and stay in memory.
            if (i > 0 && (bands[i].Width <= 0 || bands[i].Height <= 0))
                continue;
            DrawWithin(bands[i], drawn, draw);
        }
    }

    /// <param name="area">In pixels.</param>
    internal void DrawWithin<T>(SKRect area, T drawn, Action<T> draw)
    {
        int before = Canvas.Save();
        Canvas.ResetMatrix();
        Canvas.ClipRect(area);
        Canvas.SetMatrix(ToSkia(matrix));
        draw(drawn);
        Canvas.RestoreToCount(before);
    }

    /// <summary>The pixels that a graphic in the current coordinates can cover. Empty if they are unknown.</summary>
    internal SKRect PixelsOf(Graphic graphic) => graphic.Extent is { IsEmpty: false } extent ? PixelsAround(extent) : SKRect.Empty;

    /// <summary>Antialiased edges extend into the next pixel.</summary>
    SKRect PixelsAround(SKRect area) => SKRect.Inflate(SKRectI.Round(ToPixels(area)), 2, 2);

    /// <summary>The pixels that the canvas doesn't clip.</summary>
    internal SKRectI PixelsInClip => Canvas.DeviceClipBounds;

    /// <summary>The pixels that an area in the current coordinates can cover, without those that are clipped.</summary>
    internal SKRectI VisiblePixels(SKRect area) => SKRectI.Intersect(SKRectI.Round(PixelsAround(area)), PixelsInClip);

    /// <summary>A hash of how something looks at its place.</summary>
    internal int Look(Place place, int own) => HashCode.Combine(matrix, place.Rect, Alpha, Tint, own);

    /// <summary>The pixels that a rectangle in the current coordinates covers completely. Empty if it is rotated or mirrored.</summary>
    internal SKRectI WholePixels(SKRect area) =>
        matrix is { M12: 0, M21: 0, M11: > 0, M22: > 0 } ? SKRectI.Floor(ToSkia(matrix).MapRect(area), inwards: true) : SKRectI.Empty;

    internal SKRect ToPixels(SKRect area) => ToSkia(matrix).MapRect(area);

    internal static SKMatrix ToSkia(in Matrix3x2 m) => new(m.M11, m.M21, m.M31, m.M12, m.M22, m.M32, 0, 0, 1);

    /// <summary>A graphic's colour with the tint and the opacity of the groups above it.</summary>
    public SKColor Fade(SKColor color) => Multiply(color, Tint).WithAlpha((byte)(color.Alpha * Math.Clamp(Alpha, 0, 1) + 0.5f));

    internal static SKColor Multiply(SKColor color, SKColor tint) =>
        tint == SKColors.White
            ? color
            : new SKColor(
                (byte)(color.Red * tint.Red / 255),
                (byte)(color.Green * tint.Green / 255),
                (byte)(color.Blue * tint.Blue / 255),
                (byte)(color.Alpha * tint.Alpha / 255)
            );

    /// <summary>Interpolates between two colours.</summary>
    public static SKColor Mix(SKColor from, SKColor to, float part)
    {
        return new SKColor(
            Between(from.Red, to.Red),
            Between(from.Green, to.Green),
            Between(from.Blue, to.Blue),
            Between(from.Alpha, to.Alpha)
        );

        byte Between(byte a, byte b) => (byte)Math.Clamp(a + (b - a) * part + 0.5f, 0, 255);
    }

    public void Draw(Sprite sprite, SKRect area, SKColor color, SKBlendMode blend = SKBlendMode.SrcOver)
    {
        if (!Prepare(color, blend))
            return;
        if (sprite.IsSliced)
            DrawSliced(sprite, area, picturePaint);
        else if (sprite.Parts.Count > 0 && matrix.M12 == 0 && matrix.M21 == 0)
            DrawParts(sprite, area);
        else
            DrawImage(sprite, sprite.Region, area);
    }

    /// <summary>Draws with a paint that also affects the transparent parts of a picture.</summary>
    internal void DrawWhole(Sprite sprite, SKRect area, SKPaint paint)
    {
        if (sprite.IsSliced)
            DrawSliced(sprite, area, paint);
        else
            Canvas.DrawImage(sprite.Image, sprite.Region, area, smooth, paint);
    }

    /// <summary>Draws a part of a picture, given from 0 to 1 with y up, stretched to the whole area.</summary>
    internal void DrawPart(Sprite sprite, Box part, SKRect area, SKColor color, SKBlendMode blend)
    {
        if (!Prepare(color, blend))
            return;
        SKRectI all = sprite.Region;
        var from = SKRect.Create(
            all.Left + part.Left * all.Width,
            all.Bottom - part.Top * all.Height,
            part.Width * all.Width,
            part.Height * all.Height
        );
        DrawImage(sprite, from, area);
    }

    /// <summary>Draws the whole picture clipped to its visible parts, so that no seams are visible between them.</summary>
    void DrawParts(Sprite sprite, SKRect area)
    {
        SKBlendMode blend = picturePaint.BlendMode;
        foreach (SKRectI part in sprite.Parts)
        {
            int before = Canvas.Save();
            Canvas.ClipRect(WithOuterEdges(part, sprite.Region, sprite.AreaOf(part, area)));
            // Without reading what is behind it, it is drawn faster.
            if (part == sprite.Opaque && blend == SKBlendMode.SrcOver && picturePaint.Color.Alpha == 255 && !IsReduced(sprite.Region, area))
                picturePaint.BlendMode = SKBlendMode.Src;
            DrawImage(sprite, sprite.Region, area);
            picturePaint.BlendMode = blend;
            Canvas.RestoreToCount(before);
        }
    }

    /// <summary>Adds the pixels that a picture covers only partly at its edges.</summary>
    SKRect WithOuterEdges(SKRectI part, SKRectI all, SKRect area)
    {
        float pixel = 1 / PixelScale;
        return new(
            area.Left - (part.Left == all.Left ? pixel : 0),
            area.Top - (part.Top == all.Top ? pixel : 0),
            area.Right + (part.Right == all.Right ? pixel : 0),
            area.Bottom + (part.Bottom == all.Bottom ? pixel : 0)
        );
    }

    void DrawSliced(Sprite sprite, SKRect area, SKPaint paint)
    {
        float density = sprite.PixelsPerUnit;
        SKRect border = sprite.Border;
        SKRectI region = sprite.Region;
        // If the area is smaller than the edges, all edges are scaled down.
        float fit = Math.Min(
            1,
            Math.Min(area.Width / (border.Left + border.Right + LeastPiece), area.Height / (border.Top + border.Bottom + LeastPiece))
        );
        Span<float> fromX = [region.Left, region.Left + border.Left * density, region.Right - border.Right * density, region.Right];
        Span<float> fromY = [region.Top, region.Top + border.Top * density, region.Bottom - border.Bottom * density, region.Bottom];
        Span<float> toX = [area.Left, area.Left + border.Left * fit, area.Right - border.Right * fit, area.Right];
        Span<float> toY = [area.Top, area.Top + border.Top * fit, area.Bottom - border.Bottom * fit, area.Bottom];
        // A picture that consists only of edges has no middle, and needs no gap for it.
        if (toX[2] - toX[1] <= LeastPiece)
            toX[2] = toX[1];
        if (toY[2] - toY[1] <= LeastPiece)
            toY[2] = toY[1];
        // Antialiasing would cause thin lines between the nine pieces.
        bool smoothed = paint.IsAntialias;
        paint.IsAntialias = false;
        for (int y = 0; y < 3; y++)
        {
            for (int x = 0; x < 3; x++)
            {
                var to = new SKRect(toX[x], toY[y], toX[x + 1], toY[y + 1]);
                if (to.Width > LeastPiece && to.Height > LeastPiece)
                    Canvas.DrawImage(sprite.Image, new SKRect(fromX[x], fromY[y], fromX[x + 1], fromY[y + 1]), to, smooth, paint);
            }
        }
        paint.IsAntialias = smoothed;
    }

    /// <summary>Whether a picture is drawn so small that it needs mipmaps, in which neighbouring rows are mixed.</summary>
    bool IsReduced(SKRect from, SKRect area) => from.Width > area.Width * PixelScale * Reduction;

    void DrawImage(Sprite sprite, SKRect from, SKRect area)
    {
        bool isReduced = IsReduced(from, area) && sprite.Texture.TryReduce();
        Canvas.DrawImage(sprite.Texture.Image(isReduced), from, area, isReduced ? Reduced : smooth, picturePaint);
    }

    /// <returns>False if nothing would be visible.</returns>
    bool Prepare(SKColor color, SKBlendMode blend)
    {
        color = Fade(color);
        if (color.Alpha == 0)
            return false;
        picturePaint.Color = SKColors.White.WithAlpha(color.Alpha);
        picturePaint.BlendMode = blend;
        picturePaint.ColorFilter = color.WithAlpha(255) == SKColors.White ? null : Filter(color.WithAlpha(255));
        return true;
    }

    SKColorFilter Filter(SKColor color)
    {
        if (tints.TryGetValue((uint)color, out SKColorFilter? filter))
            return filter;
        if (tints.Count > 256)
        {
            foreach (SKColorFilter old in tints.Values)
                old.Dispose();
            tints.Clear();
        }
        return tints[(uint)color] = SKColorFilter.CreateBlendMode(color, SKBlendMode.Modulate);
    }

    public void Dispose()
    {
        picturePaint.Dispose();
        foreach (SKColorFilter tint in tints.Values)
            tint.Dispose();
    }
}
