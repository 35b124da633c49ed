using SkiaSharp;
using VEM.ContentBuilding.Drawing;
using VEM.ContentBuilding.Rig;

namespace VEM.ContentBuilding.Light;

/// <summary>
/// The light on a figure as a whole: soft shadows that parts throw on those behind them, a shade on the side away from the lamp, warm light
/// on the side that faces it, and thin lines of light along the edges. It is painted into the parts, so it costs the game nothing.
/// </summary>
/// <remarks>It is computed in the skeleton's first pose, in which heads lean. All lengths are those of a figure of 1000 units.</remarks>
public sealed class Lighting
{
    static readonly SKColor sky = SKColor.Parse("#9cc0ff");

    readonly Figure figure;
    readonly PosedPart[] shapes;
    readonly SKRectI area;

    Lighting(Figure figure, Func<FigurePart, Surface?> surfaceOf, float size)
    {
        this.figure = figure;
        SKMatrix scale = SKMatrix.CreateScale(1 / size, 1 / size);
        shapes = [.. figure.Parts.Select(part => new PosedPart(part, surfaceOf(part), scale.PreConcat(Posed(part))))];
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
        foreach ((int i, PosedPart shape) in shapes.Index())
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
            PosedPart shape = shapes[i];
            if (shape.Surface is null)
                continue;
            using (Print covering = above.Print())
                figure.Parts[i] = shape.Surface.Swings ? LitAlone(shape, covering, outline, shadows[i]) : Lit(shape, covering, edges);
            if (shape.IsSolid)
                shape.Print.Stamp(above.Canvas, SKColors.Black);
        }
        foreach (PosedPart shape in shapes)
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
    static FigurePart LitAlone(PosedPart shape, Print covering, Print outline, Print? shadow)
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
    static FigurePart Lit(PosedPart shape, Print covering, Edges edges, Print? shadow = null)
    {
        (FigurePart part, Surface surface) = (shape.Part, shape.Surface!);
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
            SKColor? sun = some.Sun?.Invoke(shape.Print.Average());
            // A hand is less dark in the shade than its sleeve.
            using Print dark = Darkness(shape, some, covering, edges);
            Shade(canvas, shape, dark, some);
            Model(canvas, shape, dark, some.Depth, edges, sun);
            if (sun is { } rim)
                Rim(canvas, shape, edges, rim);
        }
    }

    /// <summary>Colours the shade on a part.</summary>
    static void Shade(SKCanvas canvas, PosedPart shape, Print dark, Surface surface)
    {
        using var paper = new Paper(shape.Place);
        paper.Canvas.Clear(SKColors.White);
        dark.Stamp(paper.Canvas, surface.Shade);
        foreach (OwnShade own in surface.OwnShades)
            Shade(paper.Canvas, shape, dark, own);
        using Print colors = paper.Print();
        shape.Lay(canvas, colors, SKBlendMode.Modulate);
    }

    /// <summary>Replaces the shade on one of a part's colours.</summary>
    static void Shade(SKCanvas canvas, PosedPart shape, Print dark, OwnShade own)
    {
        using var paper = new Paper(shape.Place);
        paper.Canvas.Clear(SKColors.White);
        dark.Stamp(paper.Canvas, own.Shade);
        float[] none = [0, 0, 0, 0, 0],
            share = [own.Share[0], own.Share[1], own.Share[2], 0, own.Share[3]];
        using SKColorFilter where = SKColorFilter.CreateColorMatrix([.. none, .. none, .. none, .. share]);
        using SKImageFilter? wider = own.CoversInk ? SKImageFilter.CreateDilate(2, 2) : null;
        shape.Print.Draw(paper.Canvas, where, SKBlendMode.DstIn, wider);
        using Print colors = paper.Print();
        colors.Draw(canvas);
    }

    /// <summary>Brightens the side of a part that faces the sun, and darkens what lies in the shade.</summary>
    static void Model(SKCanvas canvas, PosedPart shape, Print dark, float depth, Edges edges, SKColor? sun)
    {
        using var paper = new Paper(shape.Place);
        if (sun is { } light)
            edges.Bright.Stamp(paper.Canvas, light);
        dark.Stamp(paper.Canvas, SKColors.Black.Alpha(depth));
        // The print has soft edges, so one mask would leave some light beside the part.
        for (int mask = 0; mask < 3; mask++)
            shape.Print.Stamp(paper.Canvas, SKColors.Black, blend: SKBlendMode.DstIn);
        using Print soft = paper.Print();
        // This blend keeps the hue of what it falls on: gold doesn't get brown, nor red grey.
        shape.Lay(canvas, soft, SKBlendMode.SoftLight);
    }

    /// <summary>Draws thin lines of light along a part's edges: the sun's on one side, and the sky's on the other.</summary>
    static void Rim(SKCanvas canvas, PosedPart shape, Edges edges, SKColor sun)
    {
        using var paper = new Paper(shape.Place);
        edges.Rim.Stamp(paper.Canvas, sun.Alpha(0.42f));
        edges.Sky.Stamp(paper.Canvas, sky.Alpha(0.4f));
        for (int mask = 0; mask < 2; mask++)
            shape.Print.Stamp(paper.Canvas, SKColors.Black, blend: SKBlendMode.DstIn);
        using Print lines = paper.Print();
        shape.Lay(canvas, lines, SKBlendMode.Screen);
    }

    /// <summary>Returns how dark a part is at each of its points.</summary>
    static Print Darkness(PosedPart shape, Surface surface, Print covering, Edges edges)
    {
        float depth = Math.Min(1, Math.Min(shape.Place.Width, shape.Place.Height) / 110f);
        using Paper soft = new(shape.Place, Math.Min(Paper.Coarse / depth, Paper.Fine)),
            sharp = new(shape.Place);
        float density = surface.Density,
            reach = surface.Reach;
        // The side that turns away from the lamp is darker, so that the part looks round.
        shape.Print.Stamp(soft.Canvas, SKColors.Black.Alpha(0.65f * density));
        shape.Print.Stamp(soft.Canvas, SKColors.Black, -16 * depth, -14 * depth, 12 * depth, SKBlendMode.DstOut);
        covering.Stamp(soft.Canvas, SKColors.Black.Alpha(0.5f), 5 * reach, 13 * reach, 8);
        // Little light of the sky reaches what lies deep below other parts.
        covering.Stamp(soft.Canvas, SKColors.Black.Alpha(MathF.Max(0, 2 * density - 1.5f)), 4, 26, 20);
        edges.Dark.Stamp(soft.Canvas, SKColors.Black.Alpha(0.95f * density));
        covering.Stamp(sharp.Canvas, SKColors.Black, 5 * reach, 14 * reach);
        using Print below = soft.Print();
        below.Stamp(sharp.Canvas, SKColors.Black);
        return sharp.Print();
    }

    /// <summary>Returns the shadow of an arm on the body behind it.</summary>
    Print Shadow(PosedPart arm, Paper body)
    {
        // It is darker than any cloth, or it would glow on a dark one.
        SKColor dark = SKColor.Parse("#1e0828").Alpha(0.21f);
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
}
