namespace VEM.ContentBuilding.Portraits;

/// <summary>Glasses that are made to measure: their lenses leave the whole eye free.</summary>
static class Glasses
{
    /// <param name="isHalf">Whether the lenses have a rim only below.</param>
    public static void Draw(Draft d, bool isHalf) => d.OnFace(new("glasses", "face_near"), s => Draw(s, d, isHalf));

    static void Draw(Sheet s, Draft d, bool isHalf)
    {
        EyeShape eye = EyeShape.Of(d.Who.Face.Eyes);
        SKColor frame = isHalf ? d.Accent.Line : Tone.Mix(d.Metal.Shade, d.Metal.Line, 0.6f);
        // Lenses may not meet in front of the nose.
        float w = MathF.Min(eye.Width + 6, d.Head.EyeX - 6.5f),
            h = MathF.Max(eye.Height * 0.5f + 4, 25),
            x = d.Head.EyeX,
            y = d.Head.EyeY + 3;
        s.Both(side =>
        {
            using SKPath lens = side.Closed(
                $"{x},{y - h} {x + w * 0.74f},{y - h * 0.78f} {x + w},{y - h * 0.06f} {x + w * 0.74f},{y + h * 0.74f} {x},{y + h} "
                    + $"{x - w * 0.76f},{y + h * 0.72f} {x - w},{y - h * 0.06f} {x - w * 0.76f},{y - h * 0.78f}"
            );
            side.Fill(lens, SKColor.Parse("#e6f6ff").Alpha(0.05f));
            // A full rim is thin above, where the lashes are.
            if (!isHalf)
                side.Outline(lens, frame.Alpha(0.45f), 1.6f);
            side.Stroke(
                $"{x - w},{y - h * 0.1f} {x - w * 0.76f},{y + h * 0.72f} {x},{y + h} {x + w * 0.74f},{y + h * 0.74f} {x + w},{y - h * 0.1f}",
                frame,
                3.6f,
                0.7f,
                0.7f
            );
        });
        // The far temple is behind the face.
        s.Placed(0, 0, d.Stance.Look > 0 ? -1 : 1, 1)
            .Stroke($"{x + w},{y - h * 0.14f} {x + w + 6},{y - h * 0.24f} 86,{y - h * 0.2f}", frame, 3.4f, 0.8f, 0.6f);
        s.Stroke($"{w - x},{y - h * 0.14f} 0,{y - h * 0.26f} {x - w},{y - h * 0.14f}", frame, 3.6f, 0.8f, 0.8f);
        // The lamp is on the same side of both lenses.
        foreach (float middle in (float[])[-x, x])
        {
            s.Stroke(
                $"{middle - w * 0.8f},{y + h * 0.2f} {middle - w * 0.3f},{y - h * 0.72f}",
                SKColors.White.Alpha(0.3f),
                3.4f,
                0.3f,
                0.3f
            );
            s.Stroke(
                $"{middle - w * 0.58f},{y + h * 0.36f} {middle - w * 0.16f},{y - h * 0.44f}",
                SKColors.White.Alpha(0.2f),
                1.8f,
                0.3f,
                0.3f
            );
        }
    }
}
