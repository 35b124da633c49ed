namespace VEM.ContentBuilding.Portraits;

/// <summary>Glasses that are made to measure: their lenses leave the whole eye free.</summary>
static class Glasses
{
    /// <param name="isHalf">Whether the lenses have a rim only below.</param>
    public static void Draw(Draft d, bool isHalf)
    {
        EyeShape eye = EyeShape.Of(d.Who.Face.Eyes);
        SKColor frame = isHalf ? d.Accent.Line : Tone.Mix(d.Metal.Shade, d.Metal.Line, 0.6f);
        // Lenses may not meet in front of the nose.
        float w = MathF.Min(eye.Width + 6, d.Head.EyeX - 6.5f),
            h = MathF.Max(eye.Height * 0.5f + 4.5f, 24);
        d.OnFace(new("glasses", "face_near"), s => Frame(s, d, w, h, frame, isHalf));
        d.OnFace(new("lenses", "face_near"), s => Shine(s, d, w, h));
    }

    /// <summary>The frame, which lies behind the lashes.</summary>
    static void Frame(Sheet s, Draft d, float w, float h, SKColor frame, bool isHalf)
    {
        float x = d.Head.EyeX,
            y = d.Head.EyeY;
        s.Both(side =>
        {
            using SKPath lens = side.Closed(
                $"{x},{y - h} {x + w * 0.74f},{y - h * 0.78f} {x + w},{y - h * 0.06f} {x + w * 0.74f},{y + h * 0.74f} {x},{y + h} "
                    + $"{x - w * 0.76f},{y + h * 0.72f} {x - w},{y - h * 0.06f} {x - w * 0.76f},{y - h * 0.78f}"
            );
            side.Fill(lens, SKColor.Parse("#e6f6ff").Alpha(0.05f));
            side.Outline(lens, frame, 2.6f);
            if (isHalf)
                side.Stroke(
                    $"{x - w},{y - h * 0.1f} {x - w * 0.76f},{y + h * 0.72f} {x},{y + h} {x + w * 0.74f},{y + h * 0.74f} {x + w},{y - h * 0.1f}",
                    frame,
                    2.6f,
                    0.7f,
                    0.7f
                );
        });
        // The far temple is behind the face. The near one runs back to the ear, from which the face has turned away.
        float ear = 82 + Stance.Slide * MathF.Abs(d.Stance.Look);
        s.Placed(0, 0, d.Stance.Look > 0 ? -1 : 1, 1)
            .Stroke($"{x + w},{y - h * 0.14f} {x + w + 6},{y - h * 0.24f} {ear},{y - h * 0.2f}", frame, 3, 0.8f, 0.6f);
        s.Stroke($"{w - x},{y - h * 0.14f} 0,{y - h * 0.26f} {x - w},{y - h * 0.14f}", frame, 3, 0.8f, 0.8f);
    }

    /// <summary>What the lenses mirror. The lamp is on the same side of both.</summary>
    static void Shine(Sheet s, Draft d, float w, float h)
    {
        float y = d.Head.EyeY;
        foreach (float x in (float[])[-d.Head.EyeX, d.Head.EyeX])
        {
            s.Trim($"{x - w * 0.8f},{y + h * 0.2f} {x - w * 0.3f},{y - h * 0.72f}", SKColors.White.Alpha(0.3f), 3.4f, 0.3f, 0.3f);
            s.Stroke($"{x - w * 0.58f},{y + h * 0.36f} {x - w * 0.16f},{y - h * 0.44f}", SKColors.White.Alpha(0.2f), 1.8f, 0.3f, 0.3f);
        }
    }
}
