namespace VEM.ContentBuilding.Portraits;

/// <summary>
/// The light on a figure as a whole: soft shadows that parts throw on those behind them, a shade on the side away from the lamp, and a thin
/// light along that edge. It is painted into the parts, so it costs the game nothing.
/// </summary>
sealed class Lighting
{
    /// <summary>The width of the outline, which gets no light.</summary>
    const float Ink = 1.5f;

    static readonly SKColor shadeOnCloth = SKColor.Parse("#9876b2"),
        shadeOnSkin = SKColor.Parse("#e8967f"),
        sun = SKColor.Parse("#fff0d2"),
        sky = SKColor.Parse("#e6eeff");

    /// <summary>What lies on the skin and throws no shadow.</summary>
    static readonly string[] flat = ["cheeks", "mouth", "eye_l", "eye_r", "tear", "brows", "glasses"];

    /// <summary>What is too far behind the arms for their shadow.</summary>
    static readonly string[] far = ["wings", "tail", "cape_back", "hat_back", "hair_back", "hair_tails", "hair_over", "hair_sides"];

    readonly Figure figure;
    readonly List<FigurePart> parts;
    readonly Dictionary<FigurePart, SKImage> shapes = [];
    readonly SKRectI area;
    readonly SKColor shadeOnArms,
        shadeOnHair,
        sunOnHair;

    Lighting(Draft draft)
    {
        figure = draft.Figure;
        Tone hair = draft.Hair.Tone;
        shadeOnArms = Sleeves.BareFrom(draft) < 1 ? SKColor.Parse("#cf9aa2") : shadeOnCloth;
        parts = figure.Parts;
        shadeOnHair = Tone.Mix(SKColor.Parse("#b890b4"), Dye.Hue(hair.Base), 0.42f);
        sunOnHair = Tone.Mix(sun, Dye.Hue(hair.Base), 0.6f);
        SKRect all = parts.Select(part => part.Area).Aggregate(SKRect.Union);
        all.Inflate(60, 40);
        area = SKRectI.Ceiling(all);
    }

    public static void Apply(Draft draft) => new Lighting(draft).Apply();

    static bool IsArm(FigurePart part) => part.Place.Layer.StartsWith("arm");

    static bool IsHeld(FigurePart part) => part.Place.Layer.StartsWith("weapon") || part.Place.Layer == "hands";

    /// <summary>Whether a part belongs to the figure at rest, without its arms.</summary>
    static bool IsTrunk(FigurePart part) => !part.Hidden && !IsArm(part) && !IsHeld(part) && part.Place.Skin is Figure.AllSkins or "face1";

    void Apply()
    {
        using SKSurface above = Empty();
        FigurePart[] old = [.. parts];
        using SKImage trunk = Closed(old.Where(IsTrunk));
        for (int i = old.Length - 1; i >= 0; i--)
        {
            FigurePart part = old[i];
            if (IsHeld(part))
                continue;
            using SKImage covering = above.Snapshot();
            if (IsArm(part))
            {
                using SKImage whole = With(trunk, part);
                FigurePart lit = Lit(part, covering, whole);
                parts[i] = part.Place.Layer.EndsWith("_back")
                    ? lit
                    : WithShadow(lit, part, old.Take(i).Where(other => IsTrunk(other) && !far.Contains(other.Place.Layer)));
                continue;
            }
            if (part.Place.Layer is not ("brows" or "glasses"))
                parts[i] = Lit(part, covering, trunk);
            if (IsTrunk(part) && !flat.Contains(part.Place.Layer))
                Put(above.Canvas, part);
        }
        foreach (SKImage shape in shapes.Values)
            shape.Dispose();
    }

    static SKRectI Around(FigurePart part) => SKRectI.Ceiling(SKRect.Inflate(part.Area, 2, 2));

    /// <summary>Draws a part's shape. All parts are drawn only once for it.</summary>
    void Put(SKCanvas canvas, FigurePart part)
    {
        SKRectI box = Around(part);
        if (!shapes.TryGetValue(part, out SKImage? shape))
            shapes[part] = shape = Paint(box, inner => inner.DrawPicture(part.Picture));
        canvas.Save();
        canvas.Concat(Posed(part));
        canvas.DrawImage(shape, box.Left, box.Top, new SKSamplingOptions(SKFilterMode.Linear));
        canvas.Restore();
    }

    /// <summary>Where the skeleton's first pose puts a part. Heads lean, and what hangs from them hangs down again.</summary>
    SKMatrix Posed(FigurePart part)
    {
        SKMatrix[] pulls =
            part.Place.Flows.Count > 0
                ? [.. part.Place.Flows.Select(flow => Posed(figure.Flows[flow].Bones[0]))]
                : [Posed(part.Place.Bone)];
        float Mean(Func<SKMatrix, float> value) => pulls.Average(value);
        return new SKMatrix(
            Mean(m => m.ScaleX),
            Mean(m => m.SkewX),
            Mean(m => m.TransX),
            Mean(m => m.SkewY),
            Mean(m => m.ScaleY),
            Mean(m => m.TransY),
            0,
            0,
            1
        );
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

    SKSurface Empty()
    {
        SKSurface surface = SKSurface.Create(new SKImageInfo(area.Width, area.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        surface.Canvas.Translate(-area.Left, -area.Top);
        return surface;
    }

    SKImage Silhouette(IEnumerable<FigurePart> shown)
    {
        using SKSurface surface = Empty();
        foreach (FigurePart part in shown)
            Put(surface.Canvas, part);
        return surface.Snapshot();
    }

    /// <summary>A silhouette without the small gaps between the ends of hair, which would all get edges of light.</summary>
    SKImage Closed(IEnumerable<FigurePart> shown)
    {
        const float Gap = 5;
        using SKImage shape = Silhouette(shown);
        using SKImageFilter wide = SKImageFilter.CreateDilate(Gap, 0),
            back = SKImageFilter.CreateErode(Gap, 0, wide);
        using var paint = new SKPaint { ImageFilter = back };
        using SKSurface surface = Empty();
        surface.Canvas.DrawImage(shape, area.Left, area.Top, SKSamplingOptions.Default, paint);
        return surface.Snapshot();
    }

    SKImage With(SKImage trunk, FigurePart arm)
    {
        using SKSurface surface = Empty();
        surface.Canvas.DrawImage(trunk, area.Left, area.Top, SKSamplingOptions.Default);
        Put(surface.Canvas, arm);
        return surface.Snapshot();
    }

    FigurePart Lit(FigurePart part, SKImage covering, SKImage whole)
    {
        bool isSkin = part.Place.Layer is "face" or "body" or "eye_l" or "eye_r" or "mouth" or "cheeks";
        SKColor tint =
            isSkin ? shadeOnSkin
            : IsArm(part) ? shadeOnArms
            : part.Place.Layer.StartsWith("hair") ? shadeOnHair
            : shadeOnCloth;
        // On hair the light takes its colour, which white light would grey.
        SKColor lamp = part.Place.Layer.StartsWith("hair") ? sunOnHair : sun;
        SKRectI box = Around(part);
        using SKImage dark = Paint(box, canvas =>
        {
            canvas.Clear(SKColors.White);
            canvas.Concat(Posed(part).Invert());
            Stamp(canvas, covering, 2, 4, 2.2f, tint.Alpha(0.5f));
            Stamp(canvas, covering, 5, 13, 8, tint.Alpha(isSkin ? 0.4f : 0.5f));
            Edge(canvas, whole, new SKPoint(-44, -14), 17, SKPoint.Empty, tint.Alpha(0.5f));
        });
        using SKImage warmth = Paint(box, canvas =>
        {
            canvas.Concat(Posed(part).Invert());
            Edge(canvas, whole, new SKPoint(30, 34), 16, SKPoint.Empty, lamp.Alpha(0.6f));
            Only(canvas, () => Put(canvas, part));
        });
        using SKImage rim = Paint(box, canvas =>
        {
            canvas.Concat(Posed(part).Invert());
            Edge(canvas, whole, new SKPoint(-Ink - 3.2f, 1.2f), 1.2f, new SKPoint(-Ink, 0), sky.Alpha(isSkin ? 0.35f : 0.55f));
            Only(canvas, () => Put(canvas, part));
        });
        using var recorder = new SKPictureRecorder();
        SKCanvas canvas = recorder.BeginRecording(box);
        canvas.SaveLayer(box, null);
        canvas.DrawPicture(part.Picture);
        using var times = new SKPaint { BlendMode = SKBlendMode.Modulate };
        using var soft = new SKPaint { BlendMode = SKBlendMode.SoftLight };
        using var screen = new SKPaint { BlendMode = SKBlendMode.Screen };
        var sampling = new SKSamplingOptions(SKFilterMode.Linear);
        canvas.DrawImage(dark, box.Left, box.Top, sampling, times);
        canvas.DrawImage(warmth, box.Left, box.Top, sampling, soft);
        canvas.DrawImage(rim, box.Left, box.Top, sampling, screen);
        canvas.Restore();
        return part with { Picture = recorder.EndRecording() };
    }

    /// <summary>Adds the arm's shadow on the body to the arm, because it moves with it.</summary>
    FigurePart WithShadow(FigurePart lit, FigurePart arm, IEnumerable<FigurePart> behind)
    {
        SKRect wide = SKRect.Inflate(arm.Area, 12, 14);
        SKRectI box = SKRectI.Ceiling(wide);
        using SKImage body = Silhouette(behind),
            self = Silhouette([arm]);
        using SKImage shadow = Paint(box, canvas =>
        {
            Stamp(canvas, self, 2, 5, 2.4f, SKColor.Parse("#5a2350").Alpha(0.26f));
            Stamp(canvas, self, 3, 9, 5, SKColor.Parse("#5a2350").Alpha(0.26f));
            Only(canvas, () => canvas.DrawImage(body, area.Left, area.Top, SKSamplingOptions.Default));
            // At the shoulder the arm belongs to the body.
            SKPoint shoulder = figure.Bones.First(bone => bone.Name == arm.Place.Bone).At;
            using SKShader near = SKShader.CreateRadialGradient(
                shoulder,
                60,
                [SKColors.Black, SKColors.Transparent],
                [0.55f, 1],
                SKShaderTileMode.Clamp
            );
            using var away = new SKPaint { Shader = near, BlendMode = SKBlendMode.DstOut };
            canvas.DrawPaint(away);
        });
        using var recorder = new SKPictureRecorder();
        SKCanvas canvas = recorder.BeginRecording(box);
        canvas.DrawImage(shadow, box.Left, box.Top, new SKSamplingOptions(SKFilterMode.Linear));
        canvas.DrawPicture(lit.Picture);
        return lit with { Picture = recorder.EndRecording(), Area = wide };
    }

    /// <summary>Keeps only what lies on the shapes that are drawn.</summary>
    static void Only(SKCanvas canvas, Action draw)
    {
        using var only = new SKPaint { BlendMode = SKBlendMode.DstIn };
        canvas.SaveLayer(only);
        draw();
        canvas.Restore();
    }

    static SKImage Paint(SKRectI box, Action<SKCanvas> draw)
    {
        using SKSurface surface = SKSurface.Create(new SKImageInfo(box.Width, box.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        surface.Canvas.Translate(-box.Left, -box.Top);
        draw(surface.Canvas);
        return surface.Snapshot();
    }

    /// <summary>Draws a silhouette in one colour, moved and blurred.</summary>
    void Stamp(SKCanvas canvas, SKImage image, float dx, float dy, float blur, SKColor color, SKBlendMode blend = SKBlendMode.SrcOver)
    {
        using SKColorFilter flat = SKColorFilter.CreateBlendMode(color, SKBlendMode.SrcIn);
        using SKImageFilter? soft = blur > 0 ? SKImageFilter.CreateBlur(blur, blur) : null;
        using var paint = new SKPaint
        {
            ColorFilter = flat,
            ImageFilter = soft,
            BlendMode = blend,
        };
        canvas.DrawImage(image, area.Left + dx, area.Top + dy, new SKSamplingOptions(SKFilterMode.Linear), paint);
    }

    /// <summary>Colours what a silhouette no longer covers when it is moved.</summary>
    /// <param name="inset">Moves the outer edge of the colour inwards.</param>
    void Edge(SKCanvas canvas, SKImage image, SKPoint move, float blur, SKPoint inset, SKColor color)
    {
        canvas.SaveLayer();
        Stamp(canvas, image, inset.X, inset.Y, 0, color);
        Stamp(canvas, image, move.X, move.Y, blur, SKColors.Black, SKBlendMode.DstOut);
        canvas.Restore();
    }
}
