namespace VEM.ContentBuilding.Portraits;

/// <summary>
/// The light on a figure as a whole: soft shadows that parts throw on those behind them, a shade on the side away from the lamp, warm light
/// on the side that faces it, and a thin light along the dark edge. It is painted into the parts, so it costs the game nothing.
/// </summary>
sealed class Lighting
{
    /// <summary>Pixels per unit of silhouettes, and of edges so wide and soft that few pixels are enough.</summary>
    const float Fine = 0.5f,
        Coarse = 0.125f;

    /// <summary>What lies on the skin. It throws no shadow and stays bright.</summary>
    static readonly string[] flat = ["cheeks", "mouth", "eye_l", "eye_r", "tear", "brows", "glasses"];

    /// <summary>What is too far behind the arms for their shadow.</summary>
    static readonly string[] far = ["wings", "tail", "cape_back", "hat_back", "hair_back", "hair_tails", "hair_over", "hair_sides"];

    static readonly SKSamplingOptions linear = new(SKFilterMode.Linear);

    readonly Figure figure;
    readonly SKRectI area;
    readonly Lamp onSkin,
        onHair,
        onCloth,
        onArms;

    /// <param name="Shade">What a material's colour is multiplied with in the shade.</param>
    /// <param name="Sun">The colour of the light on it.</param>
    readonly record struct Lamp(SKColor Shade, SKColor Sun);

    Lighting(Draft draft)
    {
        figure = draft.Figure;
        SKRect all = figure.Parts.Select(part => part.Area).Aggregate(SKRect.Union);
        all.Inflate(60, 40);
        area = SKRectI.Ceiling(all);
        SKColor sun = SKColor.Parse("#fff0d2"),
            hair = Dye.Hue(draft.Hair.Tone.Base);
        onSkin = new Lamp(SKColor.Parse("#e8967f"), sun);
        // On hair the light takes its colour, which white light would grey.
        onHair = new Lamp(Tone.Mix(SKColor.Parse("#b890b4"), hair, 0.42f), Tone.Mix(sun, hair, 0.6f));
        onCloth = new Lamp(SKColor.Parse("#9a84cc"), sun);
        onArms = Sleeves.BareFrom(draft) < 1 ? new Lamp(SKColor.Parse("#e0988e"), sun) : onCloth;
    }

    public static void Apply(Draft draft) => new Lighting(draft).Apply();

    static bool IsArm(FigurePart part) => part.Place.Layer.StartsWith("arm");

    static bool IsHeld(FigurePart part) => part.Place.Layer.StartsWith("weapon") || part.Place.Layer == "hands";

    /// <summary>Whether a part belongs to the figure at rest, without its arms.</summary>
    static bool IsTrunk(FigurePart part) => !part.Hidden && !IsArm(part) && !IsHeld(part) && part.Place.Skin is Figure.AllSkins or "face1";

    void Apply()
    {
        List<FigurePart> parts = figure.Parts;
        Shape[] shapes = [.. parts.Select(part => new Shape(part, Posed(part)))];
        var shadows = new SKImage?[shapes.Length];
        using SKSurface trunk = Paper(area, Fine),
            body = Paper(area, Fine),
            above = Paper(area, Fine);
        for (int i = 0; i < shapes.Length; i++)
        {
            string layer = parts[i].Place.Layer;
            if (IsArm(parts[i]) && !layer.EndsWith("_back"))
                shadows[i] = Shadow(shapes[i], body);
            if (!IsTrunk(parts[i]))
                continue;
            shapes[i].Draw(trunk.Canvas);
            if (!far.Contains(layer))
                shapes[i].Draw(body.Canvas);
        }
        using SKImage outline = trunk.Snapshot();
        using var edges = new Edges(outline, area, area);
        for (int i = shapes.Length - 1; i >= 0; i--)
        {
            FigurePart part = parts[i];
            if (IsHeld(part) || flat.Contains(part.Place.Layer))
                continue;
            if (IsArm(part))
            {
                using SKImage whole = With(outline, shapes[i]);
                using var own = new Edges(whole, area, shapes[i].Reach);
                parts[i] = Lit(shapes[i], above, own, shadows[i]);
            }
            else
                parts[i] = Lit(shapes[i], above, edges);
            if (IsTrunk(part))
                shapes[i].Draw(above.Canvas);
        }
        foreach (Shape shape in shapes)
            shape.Dispose();
    }

    /// <summary>Returns where the skeleton's first pose puts a part. Heads lean, and what hangs from them hangs down again.</summary>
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

    SKImage With(SKImage outline, Shape arm)
    {
        using SKSurface paper = Paper(area, Fine);
        Stamp(paper.Canvas, outline, area, default, SKColors.Black);
        arm.Draw(paper.Canvas);
        return paper.Snapshot();
    }

    /// <summary>Returns a part in its light.</summary>
    /// <param name="shadow">What the part throws on the body, which is drawn under it.</param>
    FigurePart Lit(Shape shape, SKSurface above, Edges edges, SKImage? shadow = null)
    {
        FigurePart part = shape.Part;
        string layer = part.Place.Layer;
        Lamp lamp =
            layer is "face" or "body" ? onSkin
            : IsArm(part) ? onArms
            : layer.StartsWith("hair") ? onHair
            : onCloth;
        using SKSurface dark = Paper(shape.Box, Fine),
            bright = Paper(shape.Box, Fine);
        using SKImage covering = above.Snapshot();
        SKMatrix back = shape.Pose.Invert();
        dark.Canvas.Clear(SKColors.White);
        dark.Canvas.Concat(back);
        shape.Round(dark.Canvas, lamp.Shade.Alpha(0.5f));
        Stamp(dark.Canvas, covering, area, new SKPoint(3, 9), lamp.Shade.Alpha(0.65f));
        Stamp(dark.Canvas, covering, area, new SKPoint(5, 13), lamp.Shade.Alpha(0.5f), blur: 8);
        Stamp(dark.Canvas, edges.Dark, edges.Place, default, lamp.Shade.Alpha(0.5f));
        bright.Canvas.Concat(back);
        Stamp(bright.Canvas, edges.Bright, edges.Place, default, lamp.Sun);
        // No light falls beside the part.
        shape.Draw(bright.Canvas, SKBlendMode.DstIn);
        using SKImage shade = dark.Snapshot(),
            light = bright.Snapshot();
        using var recorder = new SKPictureRecorder();
        SKRect wide = shadow is null ? part.Area : shape.Reach;
        SKCanvas canvas = recorder.BeginRecording(wide);
        if (shadow is not null)
            canvas.DrawImage(shadow, wide, linear);
        canvas.SaveLayer(shape.Box, null);
        canvas.DrawPicture(part.Picture);
        using var times = new SKPaint { BlendMode = SKBlendMode.Modulate };
        using var soft = new SKPaint { BlendMode = SKBlendMode.SoftLight };
        canvas.DrawImage(shade, shape.Box, linear, times);
        canvas.DrawImage(light, shape.Box, linear, soft);
        canvas.Restore();
        return part with { Picture = recorder.EndRecording(), Area = wide };
    }

    /// <summary>Returns the shadow of an arm on the body behind it. The arm takes it along, because weapons change arms.</summary>
    SKImage Shadow(Shape arm, SKSurface body)
    {
        SKColor dark = SKColor.Parse("#5a2350").Alpha(0.26f);
        using SKSurface self = Paper(area, Fine),
            paper = Paper(arm.Reach, Fine);
        arm.Draw(self.Canvas);
        using SKImage silhouette = self.Snapshot(),
            behind = body.Snapshot();
        Stamp(paper.Canvas, silhouette, area, new SKPoint(2, 5), dark);
        Stamp(paper.Canvas, silhouette, area, new SKPoint(3, 9), dark, blur: 5);
        Stamp(paper.Canvas, behind, area, default, SKColors.Black, SKBlendMode.DstIn);
        // At the shoulder the arm belongs to the body.
        SKPoint shoulder = figure.Bones.First(bone => bone.Name == arm.Part.Place.Bone).At;
        using SKShader near = SKShader.CreateRadialGradient(
            shoulder,
            60,
            [SKColors.Black, SKColors.Transparent],
            [0.55f, 1],
            SKShaderTileMode.Clamp
        );
        using var away = new SKPaint { Shader = near, BlendMode = SKBlendMode.DstOut };
        paper.Canvas.DrawPaint(away);
        return paper.Snapshot();
    }

    /// <summary>Draws a silhouette of an area in one colour, moved and blurred.</summary>
    static void Stamp(
        SKCanvas canvas,
        SKImage silhouette,
        SKRectI area,
        SKPoint move,
        SKColor color,
        SKBlendMode blend = SKBlendMode.SrcOver,
        float blur = 0
    )
    {
        using SKColorFilter tint = SKColorFilter.CreateBlendMode(color, SKBlendMode.SrcIn);
        using SKImageFilter? soft = blur > 0 ? SKImageFilter.CreateBlur(blur, blur) : null;
        using var paint = new SKPaint
        {
            ColorFilter = tint,
            ImageFilter = soft,
            BlendMode = blend,
        };
        SKRect place = area;
        place.Offset(move);
        canvas.DrawImage(silhouette, place, linear, paint);
    }

    /// <summary>Returns an empty surface that shows a place of the figure.</summary>
    static SKSurface Paper(SKRectI place, float scale)
    {
        int width = (int)MathF.Ceiling(place.Width * scale),
            height = (int)MathF.Ceiling(place.Height * scale);
        SKSurface paper = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        paper.Canvas.Scale((float)width / place.Width, (float)height / place.Height);
        paper.Canvas.Translate(-place.Left, -place.Top);
        return paper;
    }

    /// <summary>The edges of a silhouette, as far as they lie in a place: those away from the lamp, and those that shine.</summary>
    sealed class Edges : IDisposable
    {
        public Edges(SKImage silhouette, SKRectI area, SKRectI place)
        {
            Place = place;
            using SKSurface dark = Paper(place, Coarse),
                sun = Paper(place, Coarse),
                bright = Paper(place, Fine);
            Stamp(dark.Canvas, silhouette, area, default, SKColors.Black);
            Stamp(dark.Canvas, silhouette, area, new SKPoint(-44, -14), SKColors.Black, SKBlendMode.DstOut, 17);
            Stamp(sun.Canvas, silhouette, area, default, SKColors.Black.Alpha(0.6f));
            Stamp(sun.Canvas, silhouette, area, new SKPoint(30, 34), SKColors.Black, SKBlendMode.DstOut, 16);
            // The dark edge has a thin light. Its steps leave out gaps between the ends of hair, which would all shine.
            Stamp(bright.Canvas, silhouette, area, new SKPoint(-1.5f, 0), SKColors.Black);
            for (float step = 4.7f; step < 16; step += 3.2f)
                Stamp(bright.Canvas, silhouette, area, new SKPoint(-step, 1.2f), SKColors.Black, SKBlendMode.DstOut);
            using SKImage warm = sun.Snapshot();
            Stamp(bright.Canvas, warm, place, default, SKColors.Black);
            Dark = dark.Snapshot();
            Bright = bright.Snapshot();
        }

        public SKRectI Place { get; }
        public SKImage Dark { get; }
        public SKImage Bright { get; }

        public void Dispose()
        {
            Dark.Dispose();
            Bright.Dispose();
        }
    }

    /// <summary>The silhouette of a part, which is drawn only once.</summary>
    /// <param name="Pose">Where the skeleton's first pose puts the part.</param>
    sealed record Shape(FigurePart Part, SKMatrix Pose) : IDisposable
    {
        SKImage? image;

        public SKRectI Box { get; } = SKRectI.Ceiling(SKRect.Inflate(Part.Area, 2, 2));

        /// <summary>The area that the part's shadow reaches.</summary>
        public SKRectI Reach { get; } = SKRectI.Ceiling(SKRect.Inflate(Part.Area, 12, 14));

        public void Draw(SKCanvas canvas, SKBlendMode blend = SKBlendMode.SrcOver)
        {
            canvas.Save();
            canvas.Concat(Pose);
            Stamp(canvas, Image(), Box, default, SKColors.Black, blend);
            canvas.Restore();
        }

        /// <summary>Shades the side that turns away from the lamp, so that the part looks round.</summary>
        public void Round(SKCanvas canvas, SKColor shade)
        {
            canvas.SaveLayer();
            canvas.Concat(Pose);
            Stamp(canvas, Image(), Box, default, shade);
            Stamp(canvas, Image(), Box, new SKPoint(-16, -14), SKColors.Black, SKBlendMode.DstOut, 12);
            canvas.Restore();
        }

        SKImage Image()
        {
            if (image is not null)
                return image;
            using SKSurface paper = Paper(Box, Fine);
            paper.Canvas.DrawPicture(Part.Picture);
            return image = paper.Snapshot();
        }

        public void Dispose() => image?.Dispose();
    }
}
