/*
 * Builds a queue of examples from a table of shapes and drawing features, and works it off one
 * example per call of Step. Step takes a pair from the queue, lets Arrange set the clip and the
 * matrix, lets Draw choose the paint and make the call, and then flushes the surface. The
 * pictures, filters and gradient are created with the object, shared by the examples and freed in
 * Dispose. Once the queue is empty, the next Step ends the warm-up in ShaderMemory.
 */
using SkiaSharp;

namespace VEM.Engine;

/// <summary>
/// Makes the driver create shaders before they are needed, by invisibly drawing one example in each frame. Otherwise it creates them when
/// they are first used, and a cut-in with eight new shaders would delay the game by a tenth of a second.
/// </summary>
sealed class ShaderWarmUp : IDisposable
{
    const int Side = 24;

    /// <summary>
    /// Reaches from 4.3 to 33.3, so its edges lie between pixels, and a picture with a side of 24
    /// is stretched to 29 instead of being copied one to one.
    /// </summary>
    static readonly SKRect area = SKRect.Create(4.3f, 4.3f, Side + 5, Side + 5);
    static readonly SKColor faint = new(255, 255, 255, 128);

    readonly Texture picture = new(new SKSizeI(Side, Side), Blank);
    /// <summary>
    /// Separate from the other texture because Draw requests this one's image and shader with the
    /// reduced flag, and the other's without it.
    /// </summary>
    readonly Texture reduced = new(new SKSizeI(Side, Side), Blank);
    readonly SKColorFilter tint = SKColorFilter.CreateBlendMode(SKColors.Gray, SKBlendMode.Modulate);
    readonly SKColorFilter flash = SkeletonRenderer.Flash(faint);
    readonly SKShader gradient = Shape.Gradient(area, SKColors.White, SKColors.Gray);
    /// <summary>
    /// Filled once, in the order of the rows, so upper rows are warmed up first. The rows give 135
    /// examples, which take as many frames. Equal pairs from two rows are not merged.
    /// </summary>
    readonly Queue<(Thing Thing, Way Way)> left = new(
        from row in Repertoire
        from way in Mixtures(row.Varies)
        select (row.Thing, row.Always | way)
    );

    enum Thing
    {
        Picture,
        Mesh,
        Swarm,
        Plate,
        RoundPlate,
        Outline,
        RoundOutline,
        Gradient,
        Text,
        LargeText,
        HugeText,
    }

    /// <summary>
    /// Arrange reads the flags for clip and matrix, Draw those for paint, image and sampling. A new
    /// flag has no effect until one of them tests it, and it needs a bit of its own, because
    /// Mixtures splits a row by bits.
    /// </summary>
    [Flags]
    enum Way
    {
        Plain = 0,
        Faint = 1 << 0,
        Tinted = 1 << 1,
        Flashing = 1 << 2,
        Shaded = 1 << 3,
        Shining = 1 << 4,
        Reduced = 1 << 5,
        HardEdged = 1 << 6,
        Turned = 1 << 7,
        Squeezed = 1 << 8,
        Slanted = 1 << 9,
        InRoundClip = 1 << 10,
        InTurnedClip = 1 << 11,
        InSector = 1 << 12,
        Unscaled = 1 << 13,
        Large = 1 << 14,
    }

    /// <summary>
    /// Each row is drawn with all combinations of the variable features. Every shader needs memory, so the list only contains those that
    /// the game uses.
    /// </summary>
    static (Thing Thing, Way Always, Way Varies)[] Repertoire =>
        [
            (Thing.HugeText, Way.Faint, Way.Plain),
            (Thing.Picture, Way.Plain, Way.Faint | Way.Tinted | Way.HardEdged | Way.Shining),
            (Thing.Picture, Way.Reduced, Way.Faint | Way.Tinted | Way.Shining),
            (Thing.Picture, Way.Slanted, Way.Faint | Way.Tinted | Way.Shining),
            (Thing.Picture, Way.InRoundClip, Way.Faint | Way.HardEdged | Way.Reduced),
            (Thing.Picture, Way.InRoundClip | Way.Tinted, Way.Faint | Way.HardEdged),
            (Thing.Picture, Way.InRoundClip | Way.Shining, Way.Faint),
            (Thing.Picture, Way.InTurnedClip, Way.Faint | Way.Shining),
            (Thing.Picture, Way.InTurnedClip | Way.Faint, Way.Slanted | Way.HardEdged),
            (Thing.Picture, Way.InSector | Way.InRoundClip, Way.Plain),
            (Thing.Picture, Way.InSector | Way.Large, Way.Plain),
            (Thing.Picture, Way.InSector | Way.Tinted | Way.Faint, Way.Plain),
            (Thing.Picture, Way.InSector | Way.Tinted | Way.HardEdged, Way.Plain),
            (Thing.Mesh, Way.Plain, Way.Faint | Way.Turned | Way.Reduced),
            (Thing.Mesh, Way.Unscaled, Way.Faint | Way.Reduced),
            (Thing.Mesh, Way.Shining, Way.Faint | Way.Turned),
            (Thing.Mesh, Way.Flashing, Way.Faint | Way.Turned),
            (Thing.Mesh, Way.InTurnedClip, Way.Faint | Way.Shining),
            (Thing.Mesh, Way.InRoundClip, Way.Plain),
            (Thing.Swarm, Way.Plain, Way.Shining | Way.Turned | Way.InTurnedClip),
            (Thing.Swarm, Way.InRoundClip, Way.Plain),
            (Thing.Plate, Way.Plain, Way.Faint | Way.HardEdged | Way.Turned),
            (Thing.Plate, Way.Shaded, Way.HardEdged | Way.Turned),
            (Thing.Plate, Way.Shaded | Way.InTurnedClip, Way.Turned),
            (Thing.Plate, Way.Shaded | Way.InRoundClip, Way.HardEdged),
            (Thing.Plate, Way.InRoundClip, Way.Faint | Way.HardEdged),
            (Thing.RoundPlate, Way.Plain, Way.Faint | Way.Squeezed),
            (Thing.RoundPlate, Way.Shaded, Way.Squeezed),
            (Thing.RoundPlate, Way.InRoundClip, Way.Plain),
            (Thing.Outline, Way.Plain, Way.Plain),
            (Thing.Outline, Way.Turned, Way.InTurnedClip),
            (Thing.RoundOutline, Way.Plain, Way.Squeezed | Way.Unscaled),
            (Thing.Gradient, Way.Unscaled, Way.InRoundClip),
            (Thing.Text, Way.Plain, Way.InRoundClip | Way.Turned),
            (Thing.LargeText, Way.Plain, Way.Turned),
        ];

    /// <summary>
    /// Counts from 0 to the mask and keeps the numbers whose bits all lie within it. Faint | Turned
    /// is 1 + 128 = 129, so 0, 1, 128 and 129 remain. Plain gives just 0, so a row without variable
    /// features is still drawn once.
    /// </summary>
    static IEnumerable<Way> Mixtures(Way varies) =>
        Enumerable.Range(0, (int)varies + 1).Select(way => (Way)way).Where(way => varies.HasFlag(way));

    /// <summary>
    /// Four bytes for each pixel, 2304 in all. They stay zero, which makes the picture transparent.
    /// </summary>
    static SKImage Blank() => SKImage.FromPixelCopy(new SKImageInfo(Side, Side, SKColorType.Bgra8888), new byte[4 * Side * Side]);

    /// <summary>
    /// Becomes true as soon as the last example has been taken. ShaderMemory.EndWarmUp is called by
    /// the Step after that, so a caller has to step once more to reach it.
    /// </summary>
    public bool IsOver => left.Count == 0;

    /// <summary>Must be called before a frame is drawn, which then covers the example.</summary>
    public void Step(SKSurface surface)
    {
        if (!left.TryDequeue(out var next))
        {
            ShaderMemory.EndWarmUp();
            return;
        }
        // Takes back the clip and the matrix of this example, which would otherwise also apply to
        // the frame that is drawn next.
        using (new SKAutoCanvasRestore(surface.Canvas))
        {
            Arrange(surface.Canvas, next.Way);
            Draw(surface.Canvas, next.Thing, next.Way);
        }
        // Otherwise Skia would discard it when the frame clears the window.
        surface.Flush();
    }

    /// <summary>
    /// The order matters: a clip is fixed by the matrix at the time it is set, so the later
    /// turning, slanting and scaling move the drawing but not its clip.
    /// </summary>
    static void Arrange(SKCanvas canvas, Way way)
    {
        // Comes before the clips so that they grow too. The area becomes 29 * 12 = 348 wide, and
        // about 383 after the scaling by 1.1 below.
        if (way.HasFlag(Way.Large))
            canvas.Scale(12);
        if (way.HasFlag(Way.InRoundClip))
            Clip.Round(canvas, area, Side / 2);
        // The clip keeps its tilt of 20 degrees when the matrix is reset, so the drawing itself
        // stays upright in it. The reset would also undo the scale of Large; no row combines the
        // two.
        if (way.HasFlag(Way.InTurnedClip))
        {
            canvas.RotateDegrees(20, area.MidX, area.MidY);
            canvas.ClipRect(area);
            canvas.ResetMatrix();
        }
        if (way.HasFlag(Way.InSector))
        {
            using SKPath sector = Image.Sector(area, 0.6f);
            canvas.ClipPath(sector, SKClipOperation.Intersect, antialias: true);
        }
        // An angle other than the 20 degrees of the turned clip, so that drawing and clip are not
        // parallel when a row has both.
        if (way.HasFlag(Way.Turned))
            canvas.RotateDegrees(40, area.MidX, area.MidY);
        if (way.HasFlag(Way.Slanted))
            canvas.Skew(0.3f, 0);
        // Squeezed scales the axes differently: a corner radius of 6 becomes 6.6 by 3.6, an
        // ellipse instead of a circle.
        if (!way.HasFlag(Way.Unscaled))
            canvas.Scale(1.1f, way.HasFlag(Way.Squeezed) ? 0.6f : 1.1f, area.MidX, area.MidY);
    }

    /// <summary>
    /// Expects the canvas as Arrange has left it. The paint is built from the flags first, and some
    /// shapes then replace parts of it.
    /// </summary>
    void Draw(SKCanvas canvas, Thing thing, Way way)
    {
        bool isReduced = way.HasFlag(Way.Reduced);
        Texture texture = isReduced ? reduced : picture;
        // Otherwise a placeholder without mipmaps would be drawn if the frame has no time left.
        SKImage image = texture.Image(isReduced, mayBeLate: false);
        // Tinted wins over Flashing because a paint has one colour filter. No row asks for both.
        using var paint = new SKPaint
        {
            IsAntialias = !way.HasFlag(Way.HardEdged),
            Color = way.HasFlag(Way.Faint) ? faint : SKColors.White,
            BlendMode = way.HasFlag(Way.Shining) ? SKBlendMode.Plus : SKBlendMode.SrcOver,
            ColorFilter =
                way.HasFlag(Way.Tinted) ? tint
                : way.HasFlag(Way.Flashing) ? flash
                : null,
            Shader = way.HasFlag(Way.Shaded) ? gradient : null,
        };
        SKSamplingOptions sampling = isReduced ? Painter.Reduced : new(SKFilterMode.Linear);
        SKRect whole = SKRect.Create(Side, Side);
        switch (thing)
        {
            case Thing.Picture:
                canvas.DrawImage(image, whole, area, sampling, paint);
                break;
            // The texture takes the place of the paint's shader, so Shaded would have no effect
            // here. Faint moves from the paint to the colours of the corners.
            case Thing.Mesh:
                (paint.Color, paint.Shader) = (SKColors.White, texture.Shader(isReduced));
                DrawMesh(canvas, way.HasFlag(Way.Faint) ? [faint, faint, faint] : null, paint);
                break;
            case Thing.Swarm:
                SKRotationScaleMatrix[] places = [SKRotationScaleMatrix.Create(1.5f, 0, 0, 0, 0, 0)];
                canvas.DrawAtlas(image, [whole], places, [faint], SKBlendMode.Modulate, sampling, paint);
                break;
            // One call serves four shapes: a radius of 0 gives square corners, and the outlines
            // differ by their stroke.
            case Thing.Plate or Thing.RoundPlate or Thing.Outline or Thing.RoundOutline:
                (paint.IsStroke, paint.StrokeWidth) = (thing is Thing.Outline or Thing.RoundOutline, 2);
                float corner = thing is Thing.Plate or Thing.Outline ? 0 : 6;
                canvas.DrawRoundRect(area, corner, corner, paint);
                break;
            // With Dst, the colours of the vertices are kept and the paint's colour is not mixed
            // in.
            case Thing.Gradient:
                using (SKVertices patch = GradientPatch.Make(area, _ => faint))
                    canvas.DrawVertices(patch, SKBlendMode.Dst, paint);
                break;
            // The three sizes of text end up here, and so would a new Thing without its own case.
            default:
                DrawText(canvas, thing, paint);
                break;
        }
    }

    static void DrawMesh(SKCanvas canvas, SKColor[]? colors, SKPaint paint)
    {
        // Half of the area, as one triangle. The corners serve as texture coordinates too, so the
        // texture is not stretched before the matrix applies.
        SKPoint[] corners = [area.Location, new(area.Right, area.Top), new(area.Left, area.Bottom)];
        using var mesh = SKVertices.CreateCopy(SKVertexMode.Triangles, corners, corners, colors);
        canvas.DrawVertices(mesh, SKBlendMode.Modulate, paint);
    }

    /// <summary>Skia draws small letters from an atlas, large ones from distance fields, and huge ones from their outlines.</summary>
    static void DrawText(SKCanvas canvas, Thing thing, SKPaint paint)
    {
        float size = thing switch
        {
            Thing.Text => 40,
            Thing.LargeText => 180,
            _ => 320,
        };
        using var font = new SKFont(Fonts.For('S', FontWeight.Bold), size) { Subpixel = true, Hinting = SKFontHinting.None };
        // The position is that of the baseline. At 0.8 of the size, 32 for a size of 40, the
        // letter hangs below the upper edge of the canvas instead of standing above it.
        canvas.DrawText("S", 0, size * 0.8f, SKTextAlign.Left, font, paint);
    }

    public void Dispose()
    {
        foreach (IDisposable each in (IDisposable[])[picture, reduced, tint, flash, gradient])
            each.Dispose();
    }
}
