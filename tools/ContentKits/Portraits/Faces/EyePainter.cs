namespace VEM.ContentBuilding.Portraits;

/// <summary>Draws one eye around its own centre, with the outer corner towards +x. The sheet positions and mirrors it.</summary>
/// <param name="side">-1 if the sheet mirrors the eye. The highlight and the direction of the gaze must not be mirrored with it.</param>
/// <param name="glance">The direction of the gaze, y down.</param>
sealed class EyePainter(Sheet sheet, EyeShape eye, SKColor color, SKColor lash, Tone skin, int side, SKPoint glance)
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

    /// <summary>The points of the upper lid, from the inner corner to the outer one.</summary>
    SKPoint[] UpperLid(float drop, float inner) =>
        [
            .. Lids.Across.Select(
                (u, i) =>
                {
                    float free = 1 - 0.9f * u * u * u * u;
                    return new SKPoint(u * W, eye.Cut.Upper[i] * H + drop * free + inner * (0.3f - 0.7f * u) * (0.3f + 0.7f * free));
                }
            ),
        ];

    SKPoint Lower(int i) => new(Lids.Back[i] * W, eye.Cut.Lower[i] * H);

    static string At(SKPoint p, float x = 0, float y = 0, string corner = "") => $"{p.X + x},{p.Y + y}{corner} ";

    /// <param name="drop">How far the upper lid comes down.</param>
    /// <param name="inner">How much further it comes down at the inner corner. Positive values frown, negative ones look worried.</param>
    void Open(float lookX = 0, float lookY = 0, float irisSize = 1, float drop = 0, float inner = 0, bool stars = false)
    {
        SKPoint[] lid = UpperLid(drop, inner);
        using SKPath white = sheet.Closed(
            At(lid[0], corner: "!")
                + At(lid[1])
                + At(lid[2])
                + At(lid[3])
                + At(lid[4])
                + At(lid[5], corner: "!")
                + At(Lower(0))
                + At(Lower(1))
                + At(Lower(2))
        );
        // The hollow between the lid and its fold.
        Hollow(lid);
        sheet.Fill(white, Sheet.Gradient(white, SKColor.Parse("#e6ddee"), SKColor.Parse("#fffdfd")));
        sheet.Inside(white, () =>
        {
            float x = (lookX + glance.X) * side - 1,
                y = lookY + glance.Y;
            Iris(x, y, irisSize);
            // The shadow of the lid on the eyeball.
            using SKPath shadow = sheet.Closed(
                At(lid[0], -4, -30, "!")
                    + At(lid[5], 4, -40, "!")
                    + At(lid[5], 4, 5, "!")
                    + At(lid[4], 0, 7)
                    + At(lid[3], 0, 8)
                    + At(lid[2], 0, 8)
                    + At(lid[1], 1, 7)
                    + At(lid[0], -4, 3, "!")
            );
            sheet.Fill(shadow, Tone.Mix(SKColor.Parse("#7a4a78"), color, 0.3f).Alpha(0.24f));
            sheet.Drop(shadow, SKColor.Parse("#5a3a76").Alpha(0.28f), 4);
            Spark(x, IrisY + y, eye.IrisWidth * irisSize, eye.IrisHeight * irisSize, stars);
        });
        LowerLine(lid[5]);
        Lash(lid);
    }

    /// <summary>The iris touches the lower lid, and the upper lid covers its top.</summary>
    float IrisY => H * eye.Cut.Lower[1] - eye.IrisHeight + 1.5f;

    void Iris(float x, float lookY, float size)
    {
        float w = eye.IrisWidth * size,
            h = eye.IrisHeight * size,
            y = IrisY + lookY;
        SKColor night = Tone.Multiply(color, 0.26f, 0.18f, 0.36f),
            dark = Tone.Multiply(color, 0.56f, 0.42f, 0.62f),
            glow = Tone.Mix(Tone.Mix(color, Dye.Hue(color), 0.85f), SKColor.Parse("#fffbe8"), 0.42f);
        using SKPath iris = Oval(x, y, w, h);
        sheet.Fill(iris, Sheet.Gradient(iris, night, Tone.Mix(dark, color, 0.35f)));
        using SKPath inner = Oval(x, y + 0.3f, w - 1.6f, h - 1.7f);
        SKRect box = inner.TightBounds;
        sheet.Fill(
            inner,
            SKShader.CreateLinearGradient(
                new SKPoint(0, box.Top),
                new SKPoint(0, box.Bottom),
                [night, dark, color, Tone.Mix(color, glow, 0.55f)],
                [0.08f, 0.36f, 0.64f, 1],
                SKShaderTileMode.Clamp
            )
        );
        sheet.Inside(inner, () =>
        {
            // Light that falls through the eye gathers at the bottom.
            sheet.Glow(x, y + h * 0.66f, w * 0.98f, h * 0.56f, glow.Alpha(0.95f));
            Rays(x, y, w, h, glow, dark);
            using SKPath pupil = Oval(x, y + h * 0.04f, w * (eye.IsSlit ? 0.17f : 0.34f), h * (eye.IsSlit ? 0.54f : 0.36f));
            sheet.Fill(pupil, Sheet.Gradient(pupil, Tone.Multiply(night, 0.5f, 0.5f, 0.6f), Tone.Mix(night, dark, 0.45f)));
            using SKPath top = Oval(x, y - h * 1.0f, w * 1.3f, h * 0.66f);
            sheet.Drop(top, night.Alpha(0.75f), h * 0.16f);
            // The sky, mirrored on the dark half.
            using SKPath sky = Oval(x + w * 0.34f * side, y - h * 0.4f, w * 0.3f, h * 0.13f);
            sheet.Fill(sky, Tone.Mix(color, SKColor.Parse("#cfe4ff"), 0.45f).Alpha(0.3f));
        });
    }

    /// <summary>Fine lines from the pupil outwards, in the lower half.</summary>
    void Rays(float x, float y, float w, float h, SKColor glow, SKColor dark)
    {
        const int Count = 15;
        for (int i = 0; i < Count; i++)
        {
            float angle = MathF.PI * (0.02f + 0.96f * i / (Count - 1)),
                from = 0.42f,
                to = i % 2 == 0 ? 0.9f : 0.74f;
            SKPoint On(float r) => new(x + MathF.Cos(angle) * w * r, y + MathF.Sin(angle) * h * r);
            SKPoint a = On(from),
                b = On((from + to) / 2),
                c = On(to);
            sheet.Stroke(
                $"{a.X},{a.Y} {b.X},{b.Y} {c.X},{c.Y}",
                i % 2 == 0 ? dark.Alpha(0.34f) : glow.Alpha(0.55f),
                i % 2 == 0 ? 1.5f : 1.9f,
                0.6f,
                0.1f
            );
        }
    }

    /// <summary>The skin between the lid and its fold lies in a soft shade.</summary>
    void Hollow(SKPoint[] lid) => sheet.Glow(0, (lid[2].Y + lid[3].Y) * 0.4f - 4, W * 1.05f, 11, skin.Shade.Alpha(0.7f));

    /// <summary>Ink that gets warmer towards both corners, as if the light shone through.</summary>
    SKShader Ink(SKPath shape)
    {
        SKRect box = shape.TightBounds;
        SKColor warm = Tone.Mix(lash, SKColor.Parse("#b24a44"), 0.5f);
        return SKShader.CreateLinearGradient(
            new SKPoint(box.Left, 0),
            new SKPoint(box.Right, 0),
            [warm, lash, lash, warm],
            [0.02f, 0.3f, 0.72f, 1],
            SKShaderTileMode.Clamp
        );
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
        sheet.Glow(bx, by, w * 0.5f, h * 0.42f, SKColors.White.Alpha(0.4f));
        using SKPath big = Oval(bx, by, w * 0.28f, h * 0.23f);
        sheet.Fill(big, SKColors.White);
        // Light from the other side, in the colour of the eye.
        using SKPath back = sheet.Open(
            $"{x + w * 0.8f * side},{y - h * 0.08f} {x + w * 0.84f * side},{y + h * 0.2f} {x + w * 0.62f * side},{y + h * 0.56f}"
        );
        sheet.Stroke(back, Tone.Mix(color, SKColors.White, 0.72f).Alpha(0.7f), 2.3f, 0.1f, 0.1f);
        using SKPath small = Oval(sx, sy, w * 0.15f, h * 0.115f);
        sheet.Fill(small, SKColors.White.Alpha(0.95f));
    }

    /// <summary>The lashes: a line that grows from the inner corner to the outer one, and ends in a wing.</summary>
    void Lash(SKPoint[] lid)
    {
        float t = eye.Lash;
        // Without single lashes, as men are drawn, the wing is short too.
        SKPoint wing = Curve.Scaled(eye.Cut.Wing, eye.Hairs == 0 ? 0.45f : 1);
        using SKPath shape = sheet.Closed(
            At(lid[0], -0.5f, -1, "!")
                + At(lid[1], -1, -1.5f * t)
                + At(lid[2], -0.3f, -5 * t)
                + At(lid[3], 0.3f, -7 * t)
                + At(lid[4], 2.4f, -6.6f * t)
                + At(lid[5], 3.8f, -4.5f * t)
                + At(lid[5], 2 + wing.X, wing.Y * t, "!")
                + At(lid[5], 4, 2)
                + At(lid[5], 0.5f, 8, "!")
                + At(lid[4], -0.8f, 1.6f)
                + At(lid[3], 0, 1.2f)
                + At(lid[2], 0, 1.2f)
                + At(lid[1], 1.2f, 1.4f)
        );
        sheet.Fill(shape, Ink(shape));
        for (int i = 0; i < eye.Hairs; i++)
        {
            SKPoint root = Curve.Between(lid[4] + new SKPoint(2, -5 * t), lid[5] + new SKPoint(3.4f, -4 * t), 0.72f - 0.55f * i);
            using SKPath hair = sheet.Closed(
                At(root, -3.5f, 1.5f, "!")
                    + At(root, 2, -2)
                    + At(root, 6 - i * 1.5f, -5.5f - i, "!")
                    + At(root, 2.5f, 1.5f)
                    + At(root, 1, 4, "!")
            );
            sheet.Fill(hair, lash);
        }
        sheet.Stroke(
            At(lid[1], 4, -9) + At(lid[2], 2, -10.5f) + At(lid[3], 2, -12) + At(lid[4], 4, -11.5f),
            Tone.Mix(skin.Line, lash, 0.3f).Alpha(0.7f),
            1.7f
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

    /// <summary>The edge of the lower lid, open towards the nose, with a few thin lashes.</summary>
    void LowerLine(SKPoint corner)
    {
        SKColor soft = Tone.Mix(lash, skin.Line, 0.45f);
        // The wet edge of the lid.
        sheet.Stroke(
            At(Lower(0), -1.5f, -2) + At(Lower(1), 0, -1.7f) + At(Lower(2), 3, -1.6f),
            SKColors.White.Alpha(0.75f),
            1.9f,
            0.1f,
            0.1f
        );
        sheet.Stroke(
            At(corner, -0.5f, 6) + At(Lower(0), 0.5f, 0.5f) + At(Lower(1), 0, 0.6f) + At(Lower(2)),
            soft.Alpha(0.85f),
            2.2f,
            1,
            0.02f
        );
        for (int i = 0; i < Math.Min(eye.Hairs, 2); i++)
        {
            SKPoint root = Curve.Between(corner + new SKPoint(-1, 7), Lower(0) + new SKPoint(0, 1), 0.4f + 0.55f * i);
            sheet.Stroke(
                At(root) + At(root, 2.4f, 2) + At(root, 3.8f - i * 0.6f, 4.6f - i * 0.5f),
                soft.Alpha(0.8f),
                1.5f,
                0.9f,
                0.1f
            );
        }
    }

    SKPath Oval(float x, float y, float w, float h) => Ornaments.Oval(sheet, x, y, w, h);
}
