namespace VEM.ContentBuilding.Cutins;

/// <summary>Lights a figure in her attribute's colour on the side of her attack, and shades her other side.</summary>
static class RimLight
{
    /// <summary>The width of the outline, which stays dark.</summary>
    const float Ink = 2.4f;

    static readonly string[] lit = ["wings", "tail", "cape", "hat", "hair", "top", "skirt", "arm", "mantle", "weapon", "ears"];

    /// <summary>The length of the arm at the shoulder that gets no edge, because an edge would separate it from the body.</summary>
    const float Joint = 34;

    public static void Apply(Figure figure, AttributeColors colors, int way)
    {
        SKPoint[] joints = [.. figure.Bones.Where(bone => bone.Name is "arm_r" or "arm_l").Select(bone => bone.At)];
        for (int i = 0; i < figure.Parts.Count; i++)
        {
            FigurePart part = figure.Parts[i];
            if (!lit.Any(part.Place.Layer.StartsWith))
                continue;
            SKRectI area = SKRectI.Ceiling(part.Area);
            using SKImage shape = Silhouette(part, area);
            using var recorder = new SKPictureRecorder();
            SKCanvas canvas = recorder.BeginRecording(part.Area);
            canvas.DrawPicture(part.Picture);
            if (part.Place.Layer.StartsWith("arm"))
                foreach (SKPoint joint in joints)
                {
                    using var round = new SKPathBuilder();
                    round.AddCircle(joint.X, joint.Y, Joint);
                    using SKPath shoulder = round.Detach();
                    canvas.ClipPath(shoulder, SKClipOperation.Difference, true);
                }
            else
                // On a thin arm the broad shade would end in a patch below the shoulder.
                Edge(canvas, shape, area, new SKPoint(way, 0.2f), depth: 20, Tone.Mix(colors.Deep, Tone.Ink, 0.5f).Alpha(0.2f));
            Edge(canvas, shape, area, new SKPoint(-way, 0.45f), depth: 5.5f, colors.Light.Alpha(0.6f));
            figure.Repaint(i, part with { Picture = recorder.EndRecording() });
        }
    }

    /// <summary>Returns a picture of a part. Its painting is slow to draw, so both edges are made from this.</summary>
    static SKImage Silhouette(FigurePart part, SKRectI area)
    {
        using SKSurface surface = SKSurface.Create(new SKImageInfo(area.Width, area.Height));
        surface.Canvas.DrawPicture(part.Picture, -area.Left, -area.Top);
        return surface.Snapshot();
    }

    /// <summary>Colours a band along one side: what the shape covers when it is moved a little, but not when it is moved further.</summary>
    static void Edge(SKCanvas canvas, SKImage shape, SKRectI area, SKPoint inwards, float depth, SKColor color)
    {
        using SKColorFilter flat = SKColorFilter.CreateBlendMode(color, SKBlendMode.SrcIn);
        using var onPart = new SKPaint { BlendMode = SKBlendMode.SrcATop, ColorFilter = flat };
        using var cut = new SKPaint { BlendMode = SKBlendMode.DstOut };
        var linear = new SKSamplingOptions(SKFilterMode.Linear);
        canvas.SaveLayer(area, onPart);
        canvas.DrawImage(shape, area.Left + inwards.X * Ink, area.Top + inwards.Y * Ink, linear);
        canvas.DrawImage(shape, area.Left + inwards.X * depth, area.Top + inwards.Y * depth, linear, cut);
        canvas.Restore();
    }
}
