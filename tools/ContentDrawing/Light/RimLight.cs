using SkiaSharp;
using VEM.ContentBuilding.Drawing;
using VEM.ContentBuilding.Rig;

namespace VEM.ContentBuilding.Light;

/// <summary>A coloured light on one side of a part, and a shade on the other.</summary>
/// <param name="way">The direction in which the light shines: 1 is to the right, and -1 to the left.</param>
public sealed class RimLight(int way, SKColor light, SKColor shade)
{
    /// <summary>The width of the outline, which stays dark.</summary>
    const float Ink = 2.4f;

    /// <summary>Returns a part's picture with light and shade on it.</summary>
    public SKPicture On(FigurePart part) => Paint(part, part, (canvas, shape) =>
        {
            // With a sharp end, the shade would repeat the folds of an edge beside it, and cloth would look torn.
            Edge(canvas, shape, new SKPoint(way, 0.2f), depth: 20, shade, blur: 7);
            Shine(canvas, shape);
        });

    /// <summary>Returns the picture of a thin part, for which the shade would be too broad, with only the light on it.</summary>
    /// <param name="whole">The part itself, or the one from which it was cut, because there is no light along a cut.</param>
    /// <param name="joints">The places at which the part meets others. An edge there would separate it from them.</param>
    public SKPicture OnThin(FigurePart part, FigurePart whole, IEnumerable<SKPoint> joints, float radius) =>
        Paint(part, whole, (canvas, shape) =>
        {
            foreach (SKPoint joint in joints)
            {
                using var round = new SKPathBuilder();
                round.AddCircle(joint.X, joint.Y, radius);
                using SKPath around = round.Detach();
                canvas.ClipPath(around, SKClipOperation.Difference, true);
            }
            Shine(canvas, shape);
        });

    static SKPicture Paint(FigurePart part, FigurePart whole, Action<SKCanvas, Print> edges)
    {
        using Print shape = Silhouette(whole);
        using var recorder = new SKPictureRecorder();
        SKCanvas canvas = recorder.BeginRecording(part.Area);
        canvas.DrawPicture(part.Picture);
        edges(canvas, shape);
        return recorder.EndRecording();
    }

    /// <summary>Returns a print of a part. Its painting is slow to draw, so all edges are made from this.</summary>
    static Print Silhouette(FigurePart part)
    {
        SKRectI area = SKRectI.Ceiling(part.Area);
        using SKSurface surface = SKSurface.Create(new SKImageInfo(area.Width, area.Height));
        surface.Canvas.DrawPicture(part.Picture, -area.Left, -area.Top);
        return new Print(surface.Snapshot(), area);
    }

    void Shine(SKCanvas canvas, Print shape) => Edge(canvas, shape, new SKPoint(-way, 0.45f), depth: 5.5f, light);

    /// <summary>Colours a band along one side: what the shape covers when it is moved a little, but not when it is moved further.</summary>
    /// <param name="blur">How softly the band ends on the side of the shape's middle.</param>
    static void Edge(SKCanvas canvas, Print shape, SKPoint inwards, float depth, SKColor color, float blur = 0)
    {
        using SKColorFilter flat = SKColorFilter.CreateBlendMode(color, SKBlendMode.SrcIn);
        using var onPart = new SKPaint { BlendMode = SKBlendMode.SrcATop, ColorFilter = flat };
        using SKImageFilter? soft = blur > 0 ? SKImageFilter.CreateBlur(blur, blur) : null;
        using var cut = new SKPaint { BlendMode = SKBlendMode.DstOut, ImageFilter = soft };
        var linear = new SKSamplingOptions(SKFilterMode.Linear);
        canvas.SaveLayer(shape.Place, onPart);
        canvas.DrawImage(shape.Image, shape.Place.Left + inwards.X * Ink, shape.Place.Top + inwards.Y * Ink, linear);
        canvas.DrawImage(shape.Image, shape.Place.Left + inwards.X * depth, shape.Place.Top + inwards.Y * depth, linear, cut);
        canvas.Restore();
    }
}
