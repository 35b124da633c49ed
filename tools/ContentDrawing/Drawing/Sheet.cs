using SkiaSharp;

namespace VEM.ContentBuilding.Drawing;

/// <summary>Draws one part of a figure: shapes with ink outlines, lit from the upper left.</summary>
/// <param name="bend">Moves every point, so that shapes that are given for a front view turn and lean with the figure.</param>
public sealed class Sheet(SKCanvas canvas, Func<SKPoint, SKPoint>? bend = null)
{
    /// <summary>The shadow that a piece throws on those below it.</summary>
    static readonly SKColor thrown = SKColor.Parse("#4a1c48").Alpha(0.36f);

    static readonly SKCanvas nowhere = new SKNoDrawCanvas(1, 1);

    readonly Brush brush = new(canvas);
    readonly Common common = new();

    Sheet(SKCanvas canvas, Func<SKPoint, SKPoint>? bend, Common common)
        : this(canvas, bend) => this.common = common;

    /// <summary>Returns a sheet that is only used to make shapes. Nothing may be drawn on it, because all threads share its canvas.</summary>
    public static Sheet ForShapes(Func<SKPoint, SKPoint>? bend = null) => new(nowhere, bend);

    /// <summary>The same sheet without its bend, for shapes whose points are already bent.</summary>
    public Sheet Unbent => new(canvas, null, common);

    /// <summary>What a sheet has in common with those that are placed on it.</summary>
    sealed class Common
    {
        public SKRect Area = SKRect.Empty;
        public int Clips;
        public bool IsPainted;
        public bool IsDraped;
    }

    /// <summary>Whether it draws as a painter does: soft shades beside the hard ones, and fine lines that swell on the dark side.</summary>
    public bool IsPainted
    {
        get => common.IsPainted;
        init => common.IsPainted = value;
    }

    /// <summary>Whether <see cref="Piece"/> lays folds on large pieces of cloth.</summary>
    public bool IsDraped
    {
        get => common.IsDraped;
        init => common.IsDraped = value;
    }

    /// <summary>The bounds of what has been drawn so far.</summary>
    public SKRect Area => common.Area;

    /// <summary>A sheet for a shape that is given around its own centre: moves, scales and rotates it.</summary>
    public Sheet Placed(float x, float y, float scaleX = 1, float scaleY = 1, float degrees = 0)
    {
        SKMatrix place = SKMatrix
            .CreateTranslation(x, y)
            .PreConcat(SKMatrix.CreateRotationDegrees(degrees))
            .PreConcat(SKMatrix.CreateScale(scaleX, scaleY));
        return new Sheet(canvas, p => bend is null ? place.MapPoint(p) : bend(place.MapPoint(p)), common);
    }

    /// <summary>
    /// Draws in another size. Unlike on a placed sheet, the width of lines and blurs changes with it, and what bends this sheet doesn't bend the
    /// drawing.
    /// </summary>
    public void Scaled(float x, float y, float scaleX, float scaleY, Action<Sheet> draw)
    {
        var scaled = new Sheet(canvas) { IsPainted = IsPainted };
        SKMatrix place = SKMatrix.CreateScaleTranslation(scaleX, scaleY, x, y);
        canvas.Save();
        canvas.Concat(place);
        draw(scaled);
        canvas.Restore();
        Cover(place.MapRect(scaled.Area));
    }

    public SKPath Closed(string points) => Curve.Path(Bent(Curve.Read(points)), closed: true);

    public SKPath Open(string points) => Curve.Path(Bent(Curve.Read(points)), closed: false);

    /// <summary>A closed shape from its right half, given from the top centre to the bottom centre.</summary>
    public SKPath Mirrored(string half) => Curve.Path(Bent(Curve.Mirror(Curve.Read(half))), closed: true);

    /// <param name="width">Half the oval's width, as <paramref name="height"/> is half its height.</param>
    public SKPath Oval(float x, float y, float width, float height)
    {
        // The handle length at which four cubic curves approximate a circle best.
        const float Handle = 0.5523f;
        SKPoint On(float across, float down) => Bend(x + across * width, y + down * height);
        using var path = new SKPathBuilder();
        path.MoveTo(On(0, -1));
        path.CubicTo(On(Handle, -1), On(1, -Handle), On(1, 0));
        path.CubicTo(On(1, Handle), On(Handle, 1), On(0, 1));
        path.CubicTo(On(-Handle, 1), On(-1, Handle), On(-1, 0));
        path.CubicTo(On(-1, -Handle), On(-Handle, -1), On(0, -1));
        path.Close();
        return path.Detach();
    }

    public SKPoint Bend(float x, float y) => bend is null ? new SKPoint(x, y) : bend(new SKPoint(x, y));

    List<Curve.Knot> Bent(List<Curve.Knot> knots)
    {
        if (bend is null)
            return knots;
        for (int i = 0; i < knots.Count; i++)
            knots[i] = knots[i] with { At = bend(knots[i].At) };
        return knots;
    }

    /// <summary>Draws a solid shape: filled, shaded on the side away from the light, and outlined.</summary>
    /// <param name="shade">The width of the shade along the edge.</param>
    public void Piece(SKPath shape, Tone tone, float line = 2.6f, float shade = 7)
    {
        if (IsPainted)
            Drop(shape, thrown, shade > 0 ? Size(shape) * 0.09f : 0);
        Fill(shape, IsPainted ? Lustre.Of(shape, tone) : Gradient(shape, tone.Light, tone.Base));
        if (IsDraped && shade > 0 && tone.Sheen is Sheen.Cloth or Sheen.Silk)
            Drape(shape, tone);
        if (shade > 0)
            Shade(shape, tone.Shade, shade);
        if (IsPainted && shade > 0)
            Gleam(shape, tone);
        if (line > 0)
            Outline(shape, tone.Line, line);
    }

    public void Part(string points, Tone tone, float line = 2.2f, float shade = 5)
    {
        using SKPath shape = Closed(points);
        Piece(shape, tone, line, shade);
    }

    /// <summary>Draws a solid shape from its right half, given from the top centre to the bottom centre.</summary>
    public void MirroredPart(string half, Tone tone, float line = 2.2f, float shade = 6)
    {
        using SKPath shape = Mirrored(half);
        Piece(shape, tone, line, shade);
    }

    /// <summary>Shades what remains of the shape when a copy that is moved towards the light is cut out of it.</summary>
    public void Shade(SKPath shape, SKColor color, float depth) => Shade(shape, color, depth * 0.8f, depth);

    public void Shade(SKPath shape, SKColor color, float dx, float dy)
    {
        if (!IsPainted)
        {
            brush.Edge(shape, color, dx, dy);
            return;
        }
        Soften(shape, color.Alpha(color.Alpha / 255f * 0.6f), dx * 2.2f, dy * 2.2f);
        brush.Edge(shape, color.Alpha(color.Alpha / 255f * 0.62f), dx * 0.7f, dy * 0.7f);
    }

    /// <summary>Draws a soft shade inside a shape, along the edge towards which dx and dy point.</summary>
    public void Soften(SKPath shape, SKColor color, float dx, float dy)
    {
        float reach = MathF.Max(MathF.Abs(dx), MathF.Abs(dy));
        if (reach >= 0.8f)
            brush.Edge(shape, color, dx, dy, reach * 0.55f);
    }

    /// <summary>Lays folds on a piece of cloth, unless it is too small for them.</summary>
    public void Drape(SKPath shape, Tone tone)
    {
        SKRect box = shape.TightBounds;
        if (MathF.Min(box.Width, box.Height) < 38)
            return;
        // On cloth that lies on the body, a sharp edge would look like a patch.
        Drape(
            shape,
            tone,
            new SKPoint(box.MidX, box.Top),
            new SKPoint(box.MidX, box.Bottom),
            Math.Clamp(box.Width * 0.36f, 20, 44),
            soft: 0.3f
        );
    }

    /// <summary>Lays folds on cloth that hangs from one point towards another.</summary>
    /// <param name="gap">The distance between two folds.</param>
    /// <param name="soft">How soft the edge of a fold is, as a fraction of this distance.</param>
    public void Drape(SKPath shape, Tone tone, SKPoint top, SKPoint bottom, float gap, float soft = 0.035f) =>
        Fill(shape, Drapery.Folds(shape.TightBounds, top, bottom, gap, tone, soft));

    /// <summary>Returns the size that decides how wide a shape's shadows and lights are. It has a limit, so that those of a cape stay narrow.</summary>
    static float Size(SKPath shape)
    {
        SKRect box = shape.TightBounds;
        return Math.Clamp(MathF.Min(box.Width, box.Height), 4, 70);
    }

    /// <summary>Draws the soft shadow that a shape throws on what this sheet already shows.</summary>
    public void Drop(SKPath shape, SKColor color, float depth)
    {
        if (depth <= 0)
            return;
        Haze(shape, color, depth * 0.75f, depth * 0.5f, depth * 0.9f);
    }

    /// <summary>Draws a thin light along the edge that faces the lamp.</summary>
    void Gleam(SKPath shape, Tone tone)
    {
        float depth = Math.Clamp(Size(shape) * 0.04f, 0.6f, 1.7f);
        brush.Edge(shape, tone.Light.Alpha(tone.Sheen == Sheen.Cloth ? 0.5f : 0.85f), -depth * 1.6f, -depth * 1.8f);
    }

    public void Fill(SKPath shape, SKColor color)
    {
        using var paint = new SKPaint { Color = color, IsAntialias = true };
        canvas.DrawPath(shape, paint);
        Cover(shape, 0);
    }

    public void Fill(SKPath shape, SKShader shader)
    {
        using var paint = new SKPaint { Shader = shader, IsAntialias = true };
        canvas.DrawPath(shape, paint);
        Cover(shape, 0);
        shader.Dispose();
    }

    /// <summary>
    /// Draws the outline of a shape in ink. On a painted sheet it is a fine line that swells where the shape turns away from the light.
    /// </summary>
    public void Outline(SKPath shape, SKColor color, float width)
    {
        if (IsPainted)
            brush.Edge(shape, color, width * 0.28f, width * 0.37f);
        Border(shape, color, IsPainted ? width * 0.34f : width);
    }

    /// <summary>Draws a border along a shape's edge. Its width changes with its direction, like that of a broad nib.</summary>
    public void Border(SKPath shape, SKColor color, float width)
    {
        brush.Border(shape, color, width);
        Cover(shape, width);
    }

    /// <summary>Draws the soft shade beside a fold, which is deepest where the fold begins.</summary>
    void Crease(SKPath line, SKColor color, float width)
    {
        using SKPath? valley = Ribbon.Along(line, t => width * 5 * (1 - t));
        if (valley is null)
            return;
        Haze(valley, color.Alpha(color.Alpha / 255f * 0.34f), width * 1.3f, width * 0.9f, width * 0.9f);
    }

    /// <summary>Draws a shape with a soft edge on what this sheet already shows. Nothing is drawn beside it.</summary>
    public void Haze(SKPath shape, SKColor color, float blur, float dx = 0, float dy = 0) =>
        brush.Soft(shape, color, blur, SKBlendMode.SrcATop, dx, dy);

    /// <summary>Makes what this sheet already shows transparent inside a shape with a soft edge.</summary>
    public void Fade(SKPath shape, float blur) => brush.Soft(shape, SKColors.Black, blur, SKBlendMode.DstOut);

    /// <summary>Draws a line of ink, which is finer on a painted sheet than on others. It is widest in its middle.</summary>
    /// <param name="start">The width at the start as a fraction of the full width; <paramref name="end"/> likewise.</param>
    public void Stroke(SKPath line, SKColor color, float width, float start = 0.15f, float end = 0.15f) =>
        Trim(line, color, IsPainted ? width * 0.72f : width, start, end);

    public void Stroke(string points, SKColor color, float width, float start = 0.15f, float end = 0.15f)
    {
        using SKPath line = Open(points);
        Stroke(line, color, width, start, end);
    }

    /// <summary>Draws a line that has its full width on every sheet, such as a cord, a seam or a reflection. It is widest in its middle.</summary>
    public void Trim(SKPath line, SKColor color, float width, float start = 0.15f, float end = 0.15f)
    {
        using SKPath? swollen = Ribbon.Swelling(line, width, start, end);
        if (swollen is not null)
            Fill(swollen, color);
    }

    public void Trim(string points, SKColor color, float width, float start = 0.15f, float end = 0.15f)
    {
        using SKPath line = Open(points);
        Trim(line, color, width, start, end);
    }

    /// <summary>Draws a fold of cloth or skin: a line of ink that begins wide and runs out, and on a painted sheet the soft shade beside it.</summary>
    public void Fold(SKPath line, SKColor color, float width, float start = 0.8f, float end = 0.05f)
    {
        if (IsPainted)
            Crease(line, color, width);
        Stroke(line, color, width, start, end);
    }

    public void Fold(string points, SKColor color, float width, float start = 0.8f, float end = 0.05f)
    {
        using SKPath line = Open(points);
        Fold(line, color, width, start, end);
    }

    /// <summary>Draws a ribbon of constant width, such as a belt or a trim.</summary>
    public void Band(string points, Tone tone, float width, float line = 1.8f)
    {
        using SKPath middle = Open(points);
        using SKPath? band = Ribbon.Along(middle, _ => width);
        if (band is null)
            return;
        if (IsPainted)
            Drop(band, thrown, MathF.Min(width * 0.35f, 5));
        Fill(band, IsPainted ? Lustre.Of(band, tone) : SKShader.CreateColor(tone.Base));
        Shade(band, tone.Shade, 0, width * 0.32f);
        if (line > 0)
            Outline(band, tone.Line, line);
    }

    /// <summary>Clips what is drawn to the outside of the shape.</summary>
    public void Outside(SKPath shape, Action draw)
    {
        canvas.Save();
        canvas.ClipPath(shape, SKClipOperation.Difference, true);
        draw();
        canvas.Restore();
    }

    /// <summary>Draws the right half and its mirror image.</summary>
    public void Both(Action<Sheet> draw)
    {
        draw(Placed(0, 0, -1, 1));
        draw(this);
    }

    /// <summary>Clips what is drawn to the inside of the shape.</summary>
    public void Inside(SKPath shape, Action draw)
    {
        canvas.Save();
        canvas.ClipPath(shape, SKClipOperation.Intersect, true);
        common.Clips++;
        draw();
        common.Clips--;
        canvas.Restore();
    }

    /// <summary>Draws a soft, round patch of colour that fades out towards its edge.</summary>
    public void Glow(float x, float y, float width, float height, SKColor color)
    {
        SKPoint at = Bend(x, y);
        canvas.Save();
        canvas.Translate(at.X, at.Y);
        canvas.Scale(width, height);
        using var shader = SKShader.CreateRadialGradient(
            default,
            1,
            [color, color.Alpha(color.Alpha / 255f * 0.55f), color.WithAlpha(0)],
            [0, 0.45f, 1],
            SKShaderTileMode.Clamp
        );
        using var paint = new SKPaint { Shader = shader, IsAntialias = true };
        canvas.DrawCircle(0, 0, 1, paint);
        canvas.Restore();
        Cover(new SKRect(at.X - width, at.Y - height, at.X + width, at.Y + height));
    }

    public static SKShader Gradient(SKPath shape, SKColor top, SKColor bottom)
    {
        SKRect box = shape.TightBounds;
        return Gradient(box.Top, box.Bottom, top, bottom);
    }

    public static SKShader Gradient(float top, float bottom, params SKColor[] colors) =>
        SKShader.CreateLinearGradient(new SKPoint(0, top), new SKPoint(0, bottom), colors, SKShaderTileMode.Clamp);

    void Cover(SKPath shape, float line)
    {
        if (common.Clips > 0)
            return;
        SKRect box = shape.TightBounds;
        box.Inflate(line, line);
        Cover(box);
    }

    void Cover(SKRect box)
    {
        if (common.Clips > 0)
            return;
        common.Area = common.Area.IsEmpty ? box : SKRect.Union(common.Area, box);
    }
}
