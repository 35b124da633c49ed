using System.Numerics;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>
/// Shows the rectangle of an <see cref="OffScreen"/> as one picture, which can be faded as a whole. It doesn't store any pixels, so it is
/// as sharp as the window, and nothing has to be released.
/// </summary>
public sealed class OffScreenImage : Graphic
{
    readonly SKPaint paint = new();
    bool isPainting;

    [FromTemplate(Optional = true)]
    public OffScreen? Source { get; set; }

    protected internal override SKRect Extent => Place.Rect.ToDrawing();

    protected internal override void Paint(Painter painter)
    {
        SKColor color = painter.Fade(Tinted(Color));
        // If the picture were inside of its own source, it would be drawn endlessly.
        if (Source is not { IsRunning: true } source || color.Alpha == 0 || isPainting || ToHere(source.Place) is not { } toHere)
            return;
        Matrix3x2 device = painter.Device;
        float alpha = painter.Alpha;
        SKColor tint = painter.Tint;
        int before = painter.Canvas.Save();
        painter.Canvas.ClipRect(Place.Rect.ToDrawing());
        paint.Color = color;
        if (color.Alpha < 255)
            painter.Canvas.SaveLayer(Place.Rect.ToDrawing(), paint);
        (painter.Device, isPainting) = (toHere * device, true);
        painter.Renderer.DrawFlat(source.Object, alpha: 1, color.WithAlpha(255));
        painter.Device = device;
        painter.Alpha = alpha;
        painter.Tint = tint;
        isPainting = false;
        painter.Canvas.RestoreToCount(before);
        painter.Enter(Place);
    }

    /// <summary>The transform from another rectangle of the stage to this one; null if that rectangle has no area.</summary>
    Matrix3x2? ToHere(Place other)
    {
        (Box from, Box to) = (other.Rect, Place.Rect);
        if (from.Width * from.Height == 0 || !Matrix3x2.Invert(other.World, out Matrix3x2 back))
            return null;
        Matrix3x2 stretch = Matrix3x2.CreateTranslation(-from.Min) * Matrix3x2.CreateScale(to.Size / from.Size);
        return back * stretch * Matrix3x2.CreateTranslation(to.Min) * Place.World;
    }

    public override void Dispose() => paint.Dispose();
}
