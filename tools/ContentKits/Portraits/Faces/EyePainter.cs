namespace VEM.ContentBuilding.Portraits;

/// <summary>Draws one eye around its own centre, with the outer corner towards +x. The sheet positions and mirrors it.</summary>
/// <param name="side">-1 if the sheet mirrors the eye. The highlight and the direction of the gaze must not be mirrored with it.</param>
/// <param name="glance">The direction of the gaze, y down.</param>
sealed class EyePainter(Sheet sheet, EyeShape eye, SKColor color, SKColor lash, Tone skin, int side, SKPoint glance)
{
    static readonly SKColor white = SKColor.Parse("#fffdfc"),
        shadedWhite = SKColor.Parse("#e6dcec"),
        blood = SKColor.Parse("#c2504e");

    /// <summary>The thickness of the lashes over the points of the upper lid.</summary>
    static readonly float[] thick = [0.4f, 1.4f, 3.4f, 5.4f, 6.4f, 4.6f];

    float W => eye.Width;
    float H => eye.Height;
    bool IsMale => eye.Hairs == 0;

    public void Draw(Eyes kind)
    {
        switch (kind)
        {
            case Eyes.Open:
                Open(drop: H * eye.Lid);
                break;
            case Eyes.Wide:
                Open(irisSize: 0.82f, drop: -2.5f);
                break;
            case Eyes.Angry:
                Open(drop: H * (eye.Lid + 0.04f), inner: 7);
                break;
            case Eyes.Firm:
                Open(drop: H * (eye.Lid + 0.03f), inner: 4.5f);
                break;
            case Eyes.Sad:
                Open(drop: H * (eye.Lid * 0.6f + 0.03f), inner: -8, lookY: 2, isWet: true);
                break;
            case Eyes.Aside:
                // Away from the player.
                Open(drop: H * (eye.Lid + 0.06f), lookX: glance.X > 0 ? -9 : 9, lookY: 2);
                break;
            case Eyes.Starry:
                Open(irisSize: 1.05f, drop: H * eye.Lid * 0.5f, stars: true);
                break;
            case Eyes.Half:
                Open(drop: H * 0.36f);
                break;
            case Eyes.Closed:
                Shut(H * 0.26f, 10);
                break;
            case Eyes.Joy:
                Shut(H * 0.16f, -19);
                break;
        }
    }

    /// <summary>The points of the upper lid, from the inner corner to the outer one.</summary>
    SKPoint[] UpperLid(float drop, float inner) =>
        [
            .. Lids.Across.Select(
                (u, i) =>
                {
                    // A lid moves least at the corners of the eye.
                    float free = 1 - 0.9f * u * u * u * u;
                    return new SKPoint(u * W, eye.Cut.Upper[i] * H + drop * free + inner * (0.3f - 0.7f * u) * (0.3f + 0.7f * free));
                }
            ),
        ];

    SKPoint Lower(int i) => new(Lids.Back[i] * W, eye.Cut.Lower[i] * H);

    static string At(SKPoint p, float x = 0, float y = 0, string corner = "") => $"{p.X + x},{p.Y + y}{corner} ";

    /// <param name="drop">How far the upper lid comes down.</param>
    /// <param name="inner">How much further it comes down at the inner corner. Positive values frown, negative ones look worried.</param>
    void Open(float lookX = 0, float lookY = 0, float irisSize = 1, float drop = 0, float inner = 0, bool stars = false, bool isWet = false)
    {
        SKPoint[] lid = UpperLid(drop, inner);
        using SKPath ball = sheet.Closed(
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
        Socket(lid);
        sheet.Fill(ball, Sheet.Gradient(ball, shadedWhite, white));
        sheet.Inside(ball, () =>
        {
            // The irises of girls and women make up for their smaller eyes.
            float w = eye.IrisWidth * irisSize * (IsMale ? 1.08f : 1.17f),
                h = eye.IrisHeight * irisSize,
                x = (lookX + glance.X) * side - 0.7f,
                // The iris touches the lower lid, and the upper lid covers its top.
                y = H * eye.Cut.Lower[1] - eye.IrisHeight + 1 + lookY + glance.Y;
            sheet.Glow(lid[0].X + 2, lid[0].Y + 3, 7, 6, blood.Alpha(0.35f));
            var iris = new Iris(sheet, color, eye.IsSlit, side);
            float top = MathF.Max(y - h, (lid[2].Y + lid[3].Y) * 0.5f);
            iris.Draw(x, y, w, h, middle: (top + y + h) * 0.5f);
            LidShadow(lid);
            iris.Spark(x, y, w, h, top, eye.Lights, stars);
            if (isWet)
                Tears();
        });
        LowerLid(lid[5]);
        Lashes(lid);
    }

    /// <summary>Water that stands on the lower lid and trembles.</summary>
    void Tears()
    {
        using SKPath pool = sheet.Closed(
            $"{-W},{H * 0.3f} {-W * 0.5f},{H * 0.3f} {-W * 0.1f},{H * 0.25f} {W * 0.3f},{H * 0.31f} {W * 0.7f},{H * 0.2f} {W},{H * 0.14f}! {W},{H * 0.6f}! {-W},{H * 0.6f}!"
        );
        sheet.Fill(pool, SKColor.Parse("#e4f4ff").Alpha(0.55f));
        foreach ((float x, float y, float size) in ((float, float, float)[])[(-0.34f, 0.33f, 2.6f), (0.06f, 0.38f, 1.8f), (0.42f, 0.3f, 3)])
        {
            using SKPath light = sheet.Oval(x * W, y * H, size, size * 0.8f);
            sheet.Fill(light, SKColors.White);
        }
    }

    /// <summary>What the upper lid and its lashes throw on the eyeball.</summary>
    void LidShadow(SKPoint[] lid)
    {
        using SKPath shadow = sheet.Closed(
            At(lid[0], -4, -30, "!")
                + At(lid[5], 4, -40, "!")
                + At(lid[5], 4, 6, "!")
                + At(lid[4], 0, 7.5f)
                + At(lid[3], 0, 7.5f)
                + At(lid[2], 0, 7)
                + At(lid[1], 1, 5)
                + At(lid[0], -4, 2, "!")
        );
        sheet.Fill(shadow, Tone.Mix(SKColor.Parse("#6a4072"), color, 0.25f).Alpha(0.24f));
        sheet.Drop(shadow, SKColor.Parse("#5a3a76").Alpha(0.16f), 4);
    }

    /// <summary>The skin round the eye: a warm shade between the lid and its fold, and the fold.</summary>
    void Socket(SKPoint[] lid)
    {
        sheet.Glow(W * 0.1f, lid[3].Y - 3, W * 1.05f, 12, skin.Shade.Alpha(0.4f));
        sheet.Glow(W * 0.75f, lid[5].Y - 2, 14, 11, SKColor.Parse("#f08a80").Alpha(IsMale ? 0.08f : 0.16f));
        float up = IsMale ? 5 : 6.5f + 3 * eye.Lash;
        sheet.Stroke(
            At(lid[1], 5, -up + 1) + At(lid[2], 2, -up - 1) + At(lid[3], 2, -up - 2) + At(lid[4], 3, -up - 1),
            Tone.Mix(skin.Line, lash, 0.15f).Alpha(0.62f),
            2.1f,
            0.1f,
            0.3f
        );
    }

    /// <summary>Ink that gets warmer towards both corners, as if the light shone through.</summary>
    SKShader Ink(SKPath shape)
    {
        SKRect box = shape.TightBounds;
        SKColor warm = Tone.Mix(lash, blood, 0.42f);
        return SKShader.CreateLinearGradient(
            new SKPoint(box.Left, 0),
            new SKPoint(box.Right, 0),
            [warm, lash, lash, warm],
            [0.02f, 0.3f, 0.72f, 1],
            SKShaderTileMode.Clamp
        );
    }

    /// <summary>The upper lashes: a line that grows from the inner corner to the outer one, and ends in a wing and a few single lashes.</summary>
    void Lashes(SKPoint[] lid)
    {
        // Those of girls and women stay strong on their smaller eyes.
        float t = eye.Lash * (IsMale ? 1 : 1.3f);
        SKPoint wing = Curve.Scaled(eye.Cut.Wing, IsMale ? 0.3f : 1);
        // The outer lashes of girls and women are raised by this much, so that they continue the curve of the lid.
        float sweep = IsMale ? 0 : 4.5f;
        for (int i = 1; i < eye.Hairs; i++)
        {
            SKPoint root = Curve.Between(lid[5], lid[4], 0.42f + 0.6f * (i - 1)) + new SKPoint(2.4f, -5.2f * t);
            float size = 1 - 0.2f * i;
            using SKPath hair = sheet.Closed(
                At(root, -5, 0.6f, "!")
                    + At(root, 2.4f * size, -1.4f * size)
                    + At(root, 7.6f * size, -6.4f * size, "!")
                    + At(root, 5 * size, 0.4f * size)
                    + At(root, 1, 4.5f, "!")
            );
            sheet.Fill(hair, lash);
        }
        using SKPath shape = sheet.Closed(
            At(lid[0], -1.2f, 0.8f, "!")
                + At(lid[1], -0.8f, -thick[1] * t)
                + At(lid[2], -0.4f, -thick[2] * t)
                + At(lid[3], 0.4f, -thick[3] * t)
                + At(lid[4], 2, -thick[4] * t)
                + At(lid[5], 3.2f, -thick[5] * t - sweep)
                + At(lid[5], 2 + wing.X, wing.Y - sweep, "!")
                + At(lid[5], 3.4f, -0.6f)
                + At(lid[5], -0.4f, 9, "!")
                + At(lid[5], -1.6f, 2)
                + At(lid[4], -0.6f, 1.4f)
                + At(lid[3], 0, 1)
                + At(lid[2], 0, 1)
                + At(lid[1], 0.9f, 1)
        );
        sheet.Fill(shape, Ink(shape));
    }

    /// <summary>A closed eye: an arc that curves down, or up in a laughing face (negative bow).</summary>
    void Shut(float y, float bow)
    {
        float l = eye.Lift * 0.5f;
        SKPoint inner = new(-W * 0.96f, y - bow * 0.5f),
            bend = new(W * 0.55f, y + bow * 0.3f - l),
            end = new(W + 3, y - bow * 0.55f - l);
        Socket([inner, new(-W * 0.7f, y - 8), new(-W * 0.3f, y - 9), new(W * 0.2f, y - 9), new(W * 0.7f, y - 8 - l), end]);
        using SKPath arc = sheet.Open(At(inner) + $"{-W * 0.5f},{y + bow * 0.38f} 0,{y + bow * 0.62f} " + At(bend) + At(end));
        sheet.Trim(arc, lash, 6.4f * (0.6f + 0.4f * eye.Lash), 0.2f, 0.3f);
        for (int i = 0; i < eye.Hairs; i++)
        {
            // They leave the lid along its curve, or they would look like thorns.
            SKPoint root = Curve.Between(end, bend, 0.05f + 0.3f * i);
            float down = bow < 0 ? -0.6f : 1;
            sheet.Trim(At(root, -4, bow < 0 ? -3 : 1) + At(root, 2.5f) + At(root, 8.5f - 1.5f * i, down * 3.5f), lash, 3.6f, 0.7f, 0.05f);
        }
    }

    /// <summary>The lower lid: its wet edge, and a line that fades out towards the nose.</summary>
    void LowerLid(SKPoint corner)
    {
        SKColor soft = Tone.Mix(lash, Tone.Mix(skin.Line, blood, 0.3f), 0.5f);
        sheet.Stroke(
            At(corner, -1, 7) + At(Lower(0), 0.4f, 0.4f) + At(Lower(1), 0, 0.5f) + At(Lower(2), 0, 0.3f),
            soft.Alpha(0.8f),
            2.3f,
            1,
            0.02f
        );
    }
}
