using SkiaSharp;
using VEM.ContentBuilding.Drawing;

namespace VEM.ContentBuilding.Rig;

/// <summary>How a part of a figure looks in the light and in the shade.</summary>
/// <param name="Shade">What its colours are multiplied with in the shade.</param>
public sealed record Surface(SKColor Shade)
{
    /// <summary>Skin, whose shade is rosy.</summary>
    public static readonly Surface Skin = new(SKColor.Parse("#e5abb3")) { Depth = 0.25f, Density = 0.55f };

    /// <summary>Everything else, whose shade is that of the sky.</summary>
    public static readonly Surface Other = new(SKColor.Parse("#aa97d6"));

    /// <summary>How much fuller its colours get in the shade. It is low for skin, which would get orange.</summary>
    public float Depth { get; init; } = 0.6f;

    /// <summary>How dark it gets in the shade. It is low for skin, because light shines through it.</summary>
    public float Density { get; init; } = 0.74f;

    /// <summary>Whether white and gold on it have shades of their own, because they would get grey and brown in the common one.</summary>
    public bool StaysClean { get; init; }

    /// <summary>The colour of the light along its edges; null if they don't shine.</summary>
    public SKColor? Sun { get; init; }

    /// <summary>Whether it moves too far to throw a shadow on the parts behind it.</summary>
    public bool Swings { get; init; }

    /// <summary>Whether its own picture contains its shadow on the body, so that both move and change together. Only for parts that swing.</summary>
    public bool TakesShadowAlong { get; init; }

    /// <summary>Whether such a shadow falls on it.</summary>
    public bool IsBody { get; init; }
}

/// <summary>
/// The light on a figure as a whole: soft shadows that parts throw on those behind them, a shade on the side away from the lamp, warm light
/// on the side that faces it, and thin lines of light along the edges. It is painted into the parts, so it costs the game nothing.
/// </summary>
/// <remarks>It is computed in the skeleton's first pose, in which heads lean. All lengths are those of a figure of 1000 units.</remarks>
public sealed class Lighting
{
    /// <summary>Pixels per unit of silhouettes, and of what is so soft that few are enough.</summary>
    const float Fine = 0.5f,
        Coarse = 0.125f;

    static readonly SKColor moon = SKColor.Parse("#7d78ff"),
        sky = SKColor.Parse("#9cc0ff");

    /// <summary>The shades of white and of gold, and how a colour's red, green and blue and a constant add up to how much it is one of them.</summary>
    static readonly (SKColor Shade, float[] Share)[] clean =
    [
        (SKColor.Parse("#ece9f8"), [1.2f, 2.4f, 2.4f, -4.4f]),
        (SKColor.Parse("#f6d6a4"), [5, 5, -5, -5.6f]),
    ];

    readonly Figure figure;
    readonly Shape[] shapes;
    readonly SKRectI area;

    Lighting(Figure figure, Func<FigurePart, Surface?> surfaceOf, float size)
    {
        this.figure = figure;
        SKMatrix scale = SKMatrix.CreateScale(1 / size, 1 / size);
        shapes = [.. figure.Parts.Select(part => new Shape(part, surfaceOf(part), scale.PreConcat(Posed(part))))];
        // Shadows reach beyond the parts that throw them.
        area = SKRectI.Inflate(shapes.Select(shape => shape.Place).Aggregate(SKRectI.Union), 12, 14);
    }

    /// <summary>Paints the light into all parts of a figure.</summary>
    /// <param name="surfaceOf">Returns null for a part that neither throws a shadow nor gets any shade.</param>
    /// <param name="size">The figure's size, compared with a person of 1000 units.</param>
    public static void Apply(Figure figure, Func<FigurePart, Surface?> surfaceOf, float size = 1) =>
        new Lighting(figure, surfaceOf, size).Apply();

    void Apply()
    {
        var shadows = new Print?[shapes.Length];
        using Paper all = new(area),
            body = new(area),
            above = new(area);
        foreach ((int i, Shape shape) in shapes.Index())
        {
            if (shape.Surface is { TakesShadowAlong: true })
                shadows[i] = Shadow(shape, body);
            if (!shape.IsSolid)
                continue;
            shape.Print.Stamp(all.Canvas, SKColors.Black);
            if (shape.Surface!.IsBody)
                shape.Print.Stamp(body.Canvas, SKColors.Black);
        }
        using Print outline = all.Print();
        using var edges = new Edges(outline, area);
        for (int i = shapes.Length - 1; i >= 0; i--)
        {
            Shape shape = shapes[i];
            if (shape.Surface is null)
                continue;
            using (Print covering = above.Print())
                figure.Parts[i] = shape.Surface.Swings ? LitAlone(shape, covering, outline, shadows[i]) : Lit(shape, covering, edges);
            if (shape.IsSolid)
                shape.Print.Stamp(above.Canvas, SKColors.Black);
        }
        foreach (Shape shape in shapes)
        {
            // Several parts can have the same picture, so it is still needed until all are lit.
            if (shape.Surface is not null)
                shape.Part.Picture.Dispose();
            shape.Dispose();
        }
    }

    /// <summary>Returns where the first pose puts a part. What hangs from a leaning head hangs straight down again.</summary>
    SKMatrix Posed(FigurePart part)
    {
        string[] bones = part.Place.Flows.Count > 0 ? [.. part.Place.Flows.Select(flow => figure.Flows[flow].Bones[0])] : [part.Place.Bone];
        float[][] pulls = [.. bones.Select(bone => Posed(bone).Values)];
        return new SKMatrix([.. Enumerable.Range(0, 9).Select(i => pulls.Average(pull => pull[i]))]);
    }

    SKMatrix Posed(string name)
    {
        FigureBone bone = figure.Bones.First(other => other.Name == name);
        SKMatrix parent = bone.Parent is null ? SKMatrix.Identity : Posed(bone.Parent);
        float size = bone.Scale ?? 1;
        return parent
            .PreConcat(SKMatrix.CreateRotationDegrees(-bone.Degrees, bone.At.X, bone.At.Y))
            .PreConcat(SKMatrix.CreateScale(size, size, bone.At.X, bone.At.Y));
    }

    /// <summary>Returns a part that swings, in its light. The figure's outline doesn't contain it, so it gets edges of its own.</summary>
    static FigurePart LitAlone(Shape shape, Print covering, Print outline, Print? shadow)
    {
        using var paper = new Paper(SKRectI.Union(outline.Place, shape.Place));
        outline.Stamp(paper.Canvas, SKColors.Black);
        shape.Print.Stamp(paper.Canvas, SKColors.Black);
        using Print whole = paper.Print();
        using var edges = new Edges(whole, shape.Place);
        using (shadow)
            return Lit(shape, covering, edges, shadow);
    }

    /// <summary>Returns a part in its light.</summary>
    /// <param name="covering">All that is in front of the part.</param>
    /// <param name="shadow">What the part throws on the body, which is drawn under it.</param>
    static FigurePart Lit(Shape shape, Print covering, Edges edges, Print? shadow = null)
    {
        (FigurePart part, Surface surface) = (shape.Part, shape.Surface!);
        using Print dark = Darkness(shape, covering, edges);
        SKRect wide = shadow is null ? part.Area : SKRect.Union(part.Area, shape.Pose.Invert().MapRect(shadow.Place));
        using var recorder = new SKPictureRecorder();
        SKCanvas canvas = recorder.BeginRecording(wide);
        if (shadow is not null)
            shape.Lay(canvas, shadow, SKBlendMode.SrcOver);
        canvas.SaveLayer(wide, null);
        canvas.DrawPicture(part.Picture);
        if (part.Place.Skinned is { } skin)
        {
            LightOn(surface, skin, SKClipOperation.Difference);
            LightOn(Surface.Skin with { Sun = surface.Sun }, skin, SKClipOperation.Intersect);
        }
        else
            Light(surface);
        canvas.Restore();
        return part with { Picture = recorder.EndRecording(), Area = wide };

        void LightOn(Surface some, SKPath place, SKClipOperation clip)
        {
            canvas.Save();
            canvas.ClipPath(place, clip, antialias: true);
            Light(some);
            canvas.Restore();
        }

        void Light(Surface some)
        {
            using (var paper = new Paper(shape.Place))
            {
                paper.Canvas.Clear(SKColors.White);
                dark.Stamp(paper.Canvas, some.Shade);
                if (some.StaysClean)
                    Clean(paper.Canvas, shape, dark);
                using Print colors = paper.Print();
                shape.Lay(canvas, colors, SKBlendMode.Modulate);
            }
            // Soft light keeps the hue of what it falls on, and so does soft darkness: gold doesn't get brown, nor red grey.
            using var light = new Paper(shape.Place);
            if (some.Sun is { } sun)
                edges.Bright.Stamp(light.Canvas, SunOn(shape.Print.Average(), sun));
            dark.Stamp(light.Canvas, SKColors.Black.Alpha(some.Depth));
            // Nothing falls beside the part. Its print has soft edges, so one mask would leave some light there.
            for (int mask = 0; mask < 3; mask++)
                shape.Print.Stamp(light.Canvas, SKColors.Black, blend: SKBlendMode.DstIn);
            using Print soft = light.Print();
            shape.Lay(canvas, soft, SKBlendMode.SoftLight);
            if (some.Sun is not { } lamp)
                return;
            using var thin = new Paper(shape.Place);
            edges.Rim.Stamp(thin.Canvas, SunOn(shape.Print.Average(), lamp).Alpha(0.42f));
            edges.Sky.Stamp(thin.Canvas, sky.Alpha(0.4f));
            for (int mask = 0; mask < 2; mask++)
                shape.Print.Stamp(thin.Canvas, SKColors.Black, blend: SKBlendMode.DstIn);
            using Print line = thin.Print();
            shape.Lay(canvas, line, SKBlendMode.Screen);
        }
    }

    /// <summary>Replaces the shade on white and on gold.</summary>
    static void Clean(SKCanvas canvas, Shape shape, Print dark)
    {
        foreach ((SKColor shade, float[] share) in clean)
        {
            using var paper = new Paper(shape.Place);
            paper.Canvas.Clear(SKColors.White);
            dark.Stamp(paper.Canvas, shade);
            using SKColorFilter where = SKColorFilter.CreateColorMatrix([
                0,
                0,
                0,
                0,
                0,
                0,
                0,
                0,
                0,
                0,
                0,
                0,
                0,
                0,
                0,
                share[0],
                share[1],
                share[2],
                0,
                share[3],
            ]);
            // It covers the ink beside it too. Otherwise a dotted line of the common shade would remain there.
            using SKImageFilter? wider = shade == clean[0].Shade ? SKImageFilter.CreateDilate(2, 2) : null;
            shape.Print.Draw(paper.Canvas, where, SKBlendMode.DstIn, wider);
            using Print colors = paper.Print();
            colors.Draw(canvas);
        }
    }

    /// <summary>
    /// Returns the colour of the light on a part: that of the sun, mixed with the part's own. On black parts it is violet, because sunlight would
    /// make them grey.
    /// </summary>
    static SKColor SunOn(SKColor part, SKColor sun)
    {
        SKColor hue = Dye.Hue(part);
        float full = 1 - Math.Min(hue.Red, Math.Min(hue.Green, hue.Blue)) / 255f,
            night = Math.Clamp(1 - Math.Max(part.Red, Math.Max(part.Green, part.Blue)) / 120f, 0, 1);
        return Tone.Mix(Tone.Mix(sun, moon, night), hue, full * 0.65f);
    }

    /// <summary>Returns how dark a part is at each of its points.</summary>
    static Print Darkness(Shape shape, Print covering, Edges edges)
    {
        float depth = Math.Min(1, Math.Min(shape.Place.Width, shape.Place.Height) / 110f);
        using Paper soft = new(shape.Place, Math.Min(Coarse / depth, Fine)),
            sharp = new(shape.Place);
        float density = shape.Surface!.Density;
        // The side that turns away from the lamp is darker, so that the part looks round.
        shape.Print.Stamp(soft.Canvas, SKColors.Black.Alpha(0.65f * density));
        shape.Print.Stamp(soft.Canvas, SKColors.Black, -16 * depth, -14 * depth, 12 * depth, SKBlendMode.DstOut);
        covering.Stamp(soft.Canvas, SKColors.Black.Alpha(0.5f), 5, 13, 8);
        // Little light of the sky reaches what lies deep below other parts.
        covering.Stamp(soft.Canvas, SKColors.Black.Alpha(MathF.Max(0, 2 * density - 1.5f)), 4, 26, 20);
        edges.Dark.Stamp(soft.Canvas, SKColors.Black.Alpha(0.95f * density));
        covering.Stamp(sharp.Canvas, SKColors.Black, 5, 14);
        using Print below = soft.Print();
        below.Stamp(sharp.Canvas, SKColors.Black);
        return sharp.Print();
    }

    /// <summary>Returns the shadow of an arm on the body behind it.</summary>
    Print Shadow(Shape arm, Paper body)
    {
        SKColor dark = SKColor.Parse("#5a2350").Alpha(0.26f);
        using var paper = new Paper(SKRectI.Inflate(arm.Place, 12, 14));
        arm.Print.Stamp(paper.Canvas, dark, 2, 5);
        arm.Print.Stamp(paper.Canvas, dark, 3, 9, 5);
        using Print behind = body.Print();
        behind.Stamp(paper.Canvas, SKColors.Black, blend: SKBlendMode.DstIn);
        // At the shoulder the arm belongs to the body.
        using SKShader near = SKShader.CreateRadialGradient(
            arm.Pose.MapPoint(figure.Bones.First(bone => bone.Name == arm.Part.Place.Bone).At),
            60,
            [SKColors.Black, SKColors.Transparent],
            [0.55f, 1],
            SKShaderTileMode.Clamp
        );
        using var away = new SKPaint { Shader = near, BlendMode = SKBlendMode.DstOut };
        paper.Canvas.DrawPaint(away);
        return paper.Print();
    }

    /// <summary>The edges of a silhouette, as far as they lie in a place: those away from the lamp, and those that shine.</summary>
    sealed class Edges : IDisposable
    {
        public Edges(Print silhouette, SKRectI place)
        {
            using Paper dark = new(place, Coarse),
                sun = new(place, Coarse);
            silhouette.Stamp(dark.Canvas, SKColors.Black);
            silhouette.Stamp(dark.Canvas, SKColors.Black, -58, -22, 16, SKBlendMode.DstOut);
            silhouette.Stamp(sun.Canvas, SKColors.Black.Alpha(0.95f));
            silhouette.Stamp(sun.Canvas, SKColors.Black, 30, 34, 16, SKBlendMode.DstOut);
            Dark = dark.Print();
            Bright = sun.Print();
            Rim = Line(1, 1.2f);
            Sky = Line(-1, -0.3f);

            // A thin line along the edges from which x and y point away. Its steps leave out gaps between the ends of hair, which would all shine.
            Print Line(float x, float y)
            {
                using Paper line = new(place);
                silhouette.Stamp(line.Canvas, SKColors.Black, 1.6f * x, 1.6f * y);
                for (float step = 4.5f; step < 18; step += 5)
                    silhouette.Stamp(line.Canvas, SKColors.Black, step * x, step * y, blend: SKBlendMode.DstOut);
                return line.Print();
            }
        }

        public Print Dark { get; }
        public Print Bright { get; }

        /// <summary>The line that the lamp draws along the edges that face it.</summary>
        public Print Rim { get; }

        /// <summary>The line that the sky draws along the dark edges.</summary>
        public Print Sky { get; }

        public void Dispose()
        {
            Dark.Dispose();
            Bright.Dispose();
            Rim.Dispose();
            Sky.Dispose();
        }
    }

    /// <summary>A part in the first pose.</summary>
    /// <param name="Pose">Leads from the part's drawing to the pose.</param>
    sealed record Shape(FigurePart Part, Surface? Surface, SKMatrix Pose) : IDisposable
    {
        readonly Lazy<Print> print = new(() => Draw(Part.Picture, Pose, Bounds(Part, Pose)));

        public SKRectI Place { get; } = Bounds(Part, Pose);

        public Print Print => print.Value;

        /// <summary>Whether it throws shadows, and belongs to the figure's outline.</summary>
        public bool IsSolid => Surface is { Swings: false } && !Part.Hidden && Part.Place.Skin is Figure.AllSkins or Figure.CalmSkin;

        static SKRectI Bounds(FigurePart part, SKMatrix pose) => SKRectI.Ceiling(SKRect.Inflate(pose.MapRect(part.Area), 2, 2));

        static Print Draw(SKPicture picture, SKMatrix pose, SKRectI place)
        {
            using var paper = new Paper(place);
            paper.Canvas.Concat(pose);
            paper.Canvas.DrawPicture(picture);
            return paper.Print();
        }

        /// <summary>Lays what was painted in the pose on the part's drawing.</summary>
        public void Lay(SKCanvas canvas, Print layer, SKBlendMode blend)
        {
            using var paint = new SKPaint { BlendMode = blend };
            canvas.Save();
            canvas.Concat(Pose.Invert());
            canvas.DrawImage(layer.Image, layer.Place, new SKSamplingOptions(SKFilterMode.Linear), paint);
            canvas.Restore();
        }

        public void Dispose()
        {
            if (print.IsValueCreated)
                print.Value.Dispose();
        }
    }

    /// <summary>A surface that shows a place of the posed figure.</summary>
    /// <param name="density">Pixels per unit.</param>
    sealed class Paper : IDisposable
    {
        readonly SKSurface surface;
        readonly SKRectI place;

        public Paper(SKRectI place, float density = Fine)
        {
            this.place = place;
            int width = (int)MathF.Ceiling(place.Width * density),
                height = (int)MathF.Ceiling(place.Height * density);
            surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
            Canvas.Scale((float)width / place.Width, (float)height / place.Height);
            Canvas.Translate(-place.Left, -place.Top);
        }

        public SKCanvas Canvas => surface.Canvas;

        public Print Print() => new(surface.Snapshot(), place);

        public void Dispose() => surface.Dispose();
    }

    /// <summary>What was painted of a place. Mostly it serves as a silhouette.</summary>
    sealed record Print(SKImage Image, SKRectI Place) : IDisposable
    {
        /// <summary>Draws the silhouette in one colour, moved and blurred.</summary>
        public void Stamp(SKCanvas canvas, SKColor color, float x = 0, float y = 0, float blur = 0, SKBlendMode blend = SKBlendMode.SrcOver)
        {
            using SKColorFilter tint = SKColorFilter.CreateBlendMode(color, SKBlendMode.SrcIn);
            using SKImageFilter? soft = blur > 0 ? SKImageFilter.CreateBlur(blur, blur) : null;
            using var paint = new SKPaint
            {
                ColorFilter = tint,
                ImageFilter = soft,
                BlendMode = blend,
            };
            SKRect at = Place;
            at.Offset(x, y);
            canvas.DrawImage(Image, at, new SKSamplingOptions(SKFilterMode.Linear), paint);
        }

        /// <summary>Draws what was painted, in its own colours or in filtered ones.</summary>
        public void Draw(
            SKCanvas canvas,
            SKColorFilter? filter = null,
            SKBlendMode blend = SKBlendMode.SrcOver,
            SKImageFilter? image = null
        )
        {
            using var paint = new SKPaint
            {
                ColorFilter = filter,
                ImageFilter = image,
                BlendMode = blend,
            };
            canvas.DrawImage(Image, Place, new SKSamplingOptions(SKFilterMode.Linear), paint);
        }

        /// <summary>Returns the colour that it has from afar.</summary>
        public SKColor Average()
        {
            using var dot = new SKBitmap(1, 1, SKColorType.Rgba8888, SKAlphaType.Premul);
            using var canvas = new SKCanvas(dot);
            canvas.DrawImage(Image, new SKRect(0, 0, 1, 1), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Nearest));
            return dot.GetPixel(0, 0);
        }

        public void Dispose() => Image.Dispose();
    }
}
