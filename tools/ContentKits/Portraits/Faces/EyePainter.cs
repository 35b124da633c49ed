namespace VEM.ContentBuilding.Portraits;

/// <summary>Draws one eye around its own centre, with the outer corner towards +x. The sheet positions and mirrors it.</summary>
/// <param name="side">-1 if the sheet mirrors the eye. The highlight and the direction of the gaze must not be mirrored with it.</param>
/// <param name="glance">The direction of the gaze, y down.</param>
sealed class EyePainter(Sheet sheet, EyeShape eye, SKColor color, SKColor lash, int side, SKPoint glance)
{
    float W => eye.Width;
    float H => eye.Height;

    public void Draw(Eyes kind)
    {
        switch (kind)
        {
            case Eyes.Open:
                Open(drop: H * eye.Lid);
                break;
            case Eyes.Wide:
                Open(irisSize: 0.8f, drop: -2.5f);
                break;
            case Eyes.Angry:
                Open(drop: H * (eye.Lid + 0.04f), inner: 6);
                break;
            case Eyes.Firm:
                Open(drop: H * (eye.Lid + 0.02f), inner: 4);
                break;
            case Eyes.Sad:
                Open(drop: H * (eye.Lid + 0.02f), inner: -5, lookY: 2);
                break;
            case Eyes.Aside:
                Open(drop: H * (eye.Lid + 0.05f), lookX: -6, lookY: 2);
                break;
            case Eyes.Starry:
                Open(irisSize: 1.04f, drop: H * eye.Lid * 0.5f, stars: true);
                break;
            case Eyes.Half:
                Open(drop: H * 0.42f);
                break;
            case Eyes.Closed:
                Shut(H * 0.30f, 9);
                break;
            case Eyes.Joy:
                Shut(H * 0.22f, -17);
                break;
        }
    }

    /// <param name="drop">How far the upper lid comes down.</param>
    /// <param name="inner">How much further it comes down at the inner corner. Positive values frown, negative ones look worried.</param>
    void Open(float lookX = 0, float lookY = 0, float irisSize = 1, float drop = 0, float inner = 0, bool stars = false)
    {
        float p = eye.Peak * W,
            lid = -H * 0.5f + drop,
            l = eye.Lift,
            a = inner;
        using SKPath white = sheet.Closed(
            $"{-W},{9}! {-W * 0.66f + p * 0.2f},{lid * 0.62f + a} {p},{lid + a * 0.3f} {W * 0.62f + p * 0.2f},{lid * 0.7f - l * 0.4f - a * 0.4f} {W},{3 - l}! "
                + $"{W * 0.74f},{H * 0.29f - l * 0.4f} {W * 0.05f},{H * 0.47f} {-W * 0.62f},{H * 0.36f}"
        );
        sheet.Fill(white, SKColor.Parse("#fdfaff"));
        sheet.Inside(white, () =>
        {
            float x = (lookX + glance.X) * side - 1,
                y = lookY + glance.Y;
            Iris(x, y, irisSize);
            // The shadow of the lid on the eyeball.
            using SKPath shadow = sheet.Closed(
                $"{-W - 4},{lid - 16}! {W + 4},{lid - 16}! {W + 4},{9 - l}! {W * 0.62f},{lid * 0.7f + 8 - l * 0.4f - a * 0.4f} {p},{lid + 8.5f + a * 0.3f} {-W * 0.66f},{lid * 0.62f + 8 + a} {-W - 4},{12}!"
            );
            sheet.Fill(shadow, SKColor.Parse("#5b4a86").Alpha(0.33f));
            Spark(x, IrisY + y, eye.IrisWidth * irisSize, eye.IrisHeight * irisSize, stars);
        });
        LowerLine();
        Lash(lid, p, a);
    }

    /// <summary>The iris touches the lower lid, and the upper lid covers its top.</summary>
    float IrisY => H * 0.47f - eye.IrisHeight + 1;

    void Iris(float x, float lookY, float size)
    {
        float w = eye.IrisWidth * size,
            h = eye.IrisHeight * size,
            y = IrisY + lookY;
        SKColor dark = Tone.Multiply(color, 0.36f, 0.28f, 0.42f),
            glow = Tone.Mix(color, SKColor.Parse("#fffbe0"), 0.62f);
        using SKPath iris = Oval(x, y, w, h);
        sheet.Fill(iris, dark);
        using SKPath inner = Oval(x, y + 0.3f, w - 1.8f, h - 1.8f);
        SKRect box = inner.TightBounds;
        sheet.Fill(
            inner,
            SKShader.CreateLinearGradient(
                new SKPoint(0, box.Top),
                new SKPoint(0, box.Bottom),
                [dark, Tone.Mix(dark, color, 0.75f), color, glow],
                [0, 0.33f, 0.6f, 1],
                SKShaderTileMode.Clamp
            )
        );
        sheet.Inside(inner, () =>
        {
            using SKPath moon = Oval(x, y + h * 0.64f, w * 0.74f, h * 0.34f);
            sheet.Fill(moon, glow.Alpha(0.75f));
            using SKPath pupil = Oval(x, y + h * 0.04f, w * (eye.IsSlit ? 0.18f : 0.38f), h * (eye.IsSlit ? 0.56f : 0.4f));
            sheet.Fill(pupil, Tone.Multiply(color, 0.16f, 0.12f, 0.24f));
            using SKPath top = Oval(x, y - h * 0.98f, w * 1.2f, h * 0.62f);
            sheet.Fill(top, dark.Alpha(0.6f));
        });
    }

    /// <summary>The highlight is on the same side in both eyes, so it is not mirrored.</summary>
    void Spark(float x, float y, float w, float h, bool stars)
    {
        float bx = x - 0.44f * w * side,
            by = y - h * 0.3f,
            sx = x + 0.42f * w * side,
            sy = y + h * 0.38f;
        if (stars)
        {
            using SKPath star = Ornaments.Sign(sheet.Placed(bx, by, 0.98f * w / 20, 0.98f * w / 20), "star");
            sheet.Fill(star, SKColors.White);
            using SKPath little = Ornaments.Sign(sheet.Placed(sx, sy, 0.55f * w / 20, 0.55f * w / 20), "star");
            sheet.Fill(little, SKColors.White);
            return;
        }
        using SKPath big = Oval(bx, by, w * 0.3f, h * 0.25f);
        sheet.Fill(big, SKColors.White);
        using SKPath small = Oval(sx, sy, w * 0.17f, h * 0.13f);
        sheet.Fill(small, SKColors.White.Alpha(0.95f));
    }

    void Lash(float lid, float p, float a)
    {
        float t = eye.Lash,
            l = eye.Lift;
        using SKPath shape = sheet.Closed(
            $"{-W - 2},{11 + a * 0.4f}! {-W * 0.76f + p * 0.2f},{lid * 0.66f - 0.5f + a} {p},{lid - 3.6f * t + a * 0.3f} {W * 0.62f + p * 0.2f},{lid * 0.77f - 4.6f * t - l * 0.4f - a * 0.4f} {W + 1},{-6 - l} {W + 7},{-9 - l}! "
                + $"{W + 4.5f},{0 - l} {W - 1},{7 - l}! {W * 0.86f},{lid * 0.28f - l * 0.7f} {W * 0.5f + p * 0.2f},{lid * 0.72f - l * 0.3f - a * 0.3f} {p},{lid + 1.6f + a * 0.3f} {-W * 0.62f + p * 0.2f},{lid * 0.54f + 1 + a}"
        );
        sheet.Fill(shape, lash);
        for (int i = 0; i < eye.Hairs; i++)
        {
            float x = W * 0.93f - i * 5.5f,
                y = lid * 0.42f - l - i * 5;
            using SKPath hair = sheet.Closed(
                $"{x - 4},{y + 3}! {x + 2},{y - 1.5f} {x + 7 - i},{y - 7 - i}! {x + 3.5f},{y + 1.5f} {x + 1},{y + 6}!"
            );
            sheet.Fill(hair, lash);
        }
        sheet.Stroke(
            $"{-W * 0.55f},{lid * 0.86f - 6 + a * 0.5f} {p},{lid - 10.5f} {W * 0.72f},{lid * 0.84f - 9.5f - l * 0.5f}",
            lash.Alpha(0.5f),
            1.5f
        );
    }

    /// <summary>A closed eye: an arc that curves down, or up in a laughing face (negative bow).</summary>
    void Shut(float y, float bow)
    {
        float l = eye.Lift * 0.5f;
        SKPoint bend = new(W * 0.55f, y + bow * 0.3f - l),
            end = new(W + 4, y - bow * 0.62f - l);
        string arc = $"{-W},{y - bow * 0.5f} {-W * 0.5f},{y + bow * 0.38f} 0,{y + bow * 0.62f} {bend.X},{bend.Y} {end.X},{end.Y}";
        sheet.Stroke(arc, lash, 6.2f * (0.6f + 0.4f * eye.Lash), 0.25f, 0.35f);
        for (int i = 0; i < eye.Hairs; i++)
        {
            bool laughs = bow < 0;
            SKPoint root = laughs
                ? Curve.Between(end, bend, 0.12f + 0.25f * i)
                : new SKPoint(W * (0.92f - 0.26f * i), y + bow * (0.3f * i - 0.35f) - l);
            string tip = laughs
                ? $"{root.X + 4},{root.Y - 0.5f} {root.X + 7.5f},{root.Y - 3}"
                : $"{root.X + 5},{root.Y + 3} {root.X + 8 - i * 2},{root.Y + 6.5f}";
            sheet.Stroke($"{root.X},{root.Y} {tip}", lash, 2.6f, 0.9f, 0.1f);
        }
        sheet.Stroke($"{-W * 0.5f},{y - 17} 0,{y - 21 + bow * 0.2f} {W * 0.7f},{y - 16 - l}", lash.Alpha(0.35f), 1.4f);
    }

    void LowerLine() =>
        sheet.Stroke(
            $"{W * 0.96f},{4 - eye.Lift} {W * 0.74f},{H * 0.30f - eye.Lift * 0.4f} {W * 0.1f},{H * 0.475f} {-W * 0.4f},{H * 0.43f}",
            lash.Alpha(0.85f),
            2.2f,
            0.9f,
            0.05f
        );

    SKPath Oval(float x, float y, float w, float h) => Ornaments.Oval(sheet, x, y, w, h);
}
