/*
 * Builds an eye from back to front: the white, the iris and the lid's shadow cut to the white, the
 * lower line, and last the lashes. Open works out the lid's height and peak once and hands both to
 * Lash, so the lashes follow the same curve. Negative y is up, and side undoes the mirroring where
 * both eyes must agree.
 */
using SkiaSharp;

namespace VEM.ContentBuilding.Portraits;

/// <summary>Draws one eye around its own centre, the outer corner towards +x; the sheet places and mirrors it.</summary>
sealed class EyePainter(Sheet sheet, EyeShape eye, SKColor color, SKColor lash, int side)
{
    float W => eye.Width;
    float H => eye.Height;

    public void Open(float lookX = 0, float irisSize = 1, float lower = 0)
    {
        // For "round" (W 25, H 52, Peak -0.05) the peak lies at x -1.25 and the lid at -26; a
        // positive lower brings the lid down, so 10 gives -16.
        float p = eye.Peak * W, lid = -H * 0.5f + lower;
        // The first point must stay written as -W,9 and a blank: the Replace below finds it by
        // that text, turning "-25,9 " into "-25,9! ".
        string upper = $"{-W},{9} {-W * 0.66f + p * 0.2f},{lid * 0.62f} {p},{lid} {W * 0.62f + p * 0.2f},{lid * 0.7f - eye.Lift * 0.4f} {W},{3 - eye.Lift}!";
        using SKPath white = sheet.Closed(
            $"{upper} {W * 0.74f},{H * 0.29f - eye.Lift * 0.4f} {W * 0.05f},{H * 0.47f} {-W * 0.62f},{H * 0.36f}".Replace($"{-W},9 ", $"{-W},9! "));
        sheet.Fill(white, Sheet.Gradient(-H * 0.5f, H * 0.5f, SKColors.White, SKColors.White));
        // The clip lets the lids cut the iris: for "round" its top reaches -27.56, above the lid
        // at -26.
        sheet.Inside(white, () =>
        {
            Iris(lookX, irisSize);
            // The lid's own shadow on the eyeball.
            using SKPath shadow = sheet.Closed(
                $"{-W - 4},{lid - 12}! {W + 4},{lid - 12}! {W + 4},{9 - eye.Lift}! {W * 0.62f},{lid * 0.7f + 8 - eye.Lift * 0.4f} {p},{lid + 8.5f} {-W * 0.66f},{lid * 0.62f + 8} {-W - 4},{12}!");
            sheet.Fill(shadow, SKColor.Parse("#5b4a86").Alpha(0.33f));
        });
        LowerLine();
        Lash(lid, p);
    }

    void Iris(float lookX, float size)
    {
        // Whatever its size, the iris ends at H * 0.47 + 1, one unit below the white's lowest
        // point; "round" gives y -1.06. Multiplying by side turns both eyes the same way, while
        // the fixed -1 shifts each towards its inner corner.
        float w = eye.IrisWidth * size, h = eye.IrisHeight * size, x = -1 + lookX * side, y = H * 0.47f - h + 1f;
        SKColor dark = Tone.Multiply(color, 0.36f, 0.28f, 0.42f), glow = Tone.Mix(color, SKColor.Parse("#fffbe0"), 0.62f);
        using SKPath iris = Oval(x, y, w, h);
        sheet.Fill(iris, dark);
        using SKPath inner = Oval(x, y + 0.3f, w - 1.8f, h - 1.8f);
        SKRect box = inner.TightBounds;
        sheet.Fill(inner, SKShader.CreateLinearGradient(new SKPoint(0, box.Top), new SKPoint(0, box.Bottom),
            [dark, Tone.Mix(dark, color, 0.75f), color, glow], [0, 0.35f, 0.62f, 1], SKShaderTileMode.Clamp));
        // Cutting to the inner oval keeps the dark rim, 1.8 wide, free of these layers; the top
        // shade is wider than the iris.
        sheet.Inside(inner, () =>
        {
            using SKPath moon = Oval(x, y + h * 0.62f, w * 0.72f, h * 0.34f);
            sheet.Fill(moon, glow.Alpha(0.75f));
            using SKPath pupil = Oval(x, y - h * 0.02f, w * 0.42f, h * 0.44f);
            sheet.Fill(pupil, Tone.Multiply(color, 0.16f, 0.12f, 0.24f));
            using SKPath top = Oval(x, y - h * 0.98f, w * 1.2f, h * 0.62f);
            sheet.Fill(top, dark.Alpha(0.6f));
        });
        // Comes after the inner clip so that the lights lie over pupil and shade.
        Spark(x, y, w, h);
    }

    /// <summary>The light in the eye falls from the same side in both eyes, so it is not mirrored.</summary>
    void Spark(float x, float y, float w, float h)
    {
        using SKPath big = Oval(x - 0.36f * w * side, y - h * 0.42f, w * 0.36f, h * 0.30f);
        sheet.Fill(big, SKColors.White);
        using SKPath small = Oval(x + 0.42f * w * side, y + h * 0.36f, w * 0.17f, h * 0.13f);
        sheet.Fill(small, SKColors.White.Alpha(0.95f));
    }

    void Lash(float lid, float p)
    {
        float t = eye.Lash, l = eye.Lift;
        using SKPath shape = sheet.Closed(
            $"{-W - 2},{11}! {-W * 0.76f + p * 0.2f},{lid * 0.66f - 0.5f} {p},{lid - 3.6f * t} {W * 0.62f + p * 0.2f},{lid * 0.77f - 4.6f * t - l * 0.4f} {W + 1},{-6 - l} {W + 7},{-9 - l}! " +
            $"{W + 4.5f},{0 - l} {W - 1},{7 - l}! {W * 0.86f},{lid * 0.28f - l * 0.7f} {W * 0.5f + p * 0.2f},{lid * 0.72f - l * 0.3f} {p},{lid + 1.6f} {-W * 0.62f + p * 0.2f},{lid * 0.54f + 1}");
        sheet.Fill(shape, lash);
        // Each further hair starts 5.5 nearer the middle and 5 higher; with Hairs 0, as for
        // "boy_bold", none is drawn.
        for (int i = 0; i < eye.Hairs; i++)
        {
            float x = W * 0.93f - i * 5.5f, y = lid * 0.42f - l - i * 5;
            using SKPath hair = sheet.Closed($"{x - 4},{y + 3}! {x + 2},{y - 1.5f} {x + 7 - i},{y - 7 - i}! {x + 3.5f},{y + 1.5f} {x + 1},{y + 6}!");
            sheet.Fill(hair, lash);
        }
        sheet.Stroke($"{-W * 0.55f},{lid * 0.86f - 6} {p},{lid - 10.5f} {W * 0.72f},{lid * 0.84f - 9.5f - l * 0.5f}", lash.Alpha(0.5f), 1.5f);
    }

    void LowerLine() => sheet.Stroke(
        $"{W * 0.96f},{4 - eye.Lift} {W * 0.74f},{H * 0.30f - eye.Lift * 0.4f} {W * 0.1f},{H * 0.475f} {-W * 0.4f},{H * 0.43f}", lash.Alpha(0.85f), 2.2f, 0.9f, 0.05f);

    /// <summary>
    /// Takes half the width and half the height, so the shape spans 2w by 2h around x, y.
    /// </summary>
    SKPath Oval(float x, float y, float w, float h) =>
        sheet.Closed($"{x},{y - h} {x + w * 0.75f},{y - h * 0.66f} {x + w},{y} {x + w * 0.75f},{y + h * 0.66f} {x},{y + h} {x - w * 0.75f},{y + h * 0.66f} {x - w},{y} {x - w * 0.75f},{y - h * 0.66f}");
}
