namespace VEM.ContentBuilding.SmallFigures;

/// <summary>Draws both eyes of a small head, in the same shape as the portrait's.</summary>
sealed class Eyes(SmallFigure figure)
{
    const float Apart = 18;
    const float Height = -32;
    const float Size = 0.42f;

    static readonly SKColor lash = SKColor.Parse("#33203f");

    readonly EyeShape shape = EyeShape.Of(figure.Who.Face.Eyes);
    readonly SKColor color = SKColor.Parse(figure.Who.Face.EyeColor);

    float W => shape.Width * Size + 0.6f;
    float H => MathF.Max(shape.Height, 33) * Size / 2 + 2.4f;
    float Lift => shape.Lift * Size;

    public void Draw()
    {
        Draw("open", Open, 1);
        Draw("closed", eye => eye.Stroke($"{-W},1 0,{5 - Lift / 2} {W + 1},{1 - Lift}", lash, 2.6f, 0.4f, 0.5f));
        Draw("happy", eye => eye.Stroke($"{-W},4 {-W * 0.6f},-1.5 0,-4.5 {W * 0.6f},-1.5 {W},4", lash, 2.8f, 0.4f, 0.4f));
        Draw("keen", eye => Open(eye, 0.8f), 0.8f);
    }

    void Draw(string name, Action<Sheet> draw, float? wide = null) =>
        figure.Draw(
            "eyes",
            "head",
            sheet =>
            {
                draw(sheet.Placed(Apart, Height));
                draw(sheet.Placed(-Apart, Height, -1));
                if (wide is { } open)
                {
                    Sparkle(sheet, Apart, open);
                    Sparkle(sheet, -Apart, open);
                }
            },
            name: name
        );

    void Open(Sheet eye) => Open(eye, 1);

    /// <summary>One open eye around its centre, with the outer corner towards +x.</summary>
    void Open(Sheet eye, float wide)
    {
        // The lid rests on the iris.
        float top = -H * wide * (1 - shape.Lid * 0.9f);
        float outer = -Lift;
        using SKPath white = eye.Closed(
            $"{-W * 0.95f},{top * 0.3f} {-W * 0.6f},{top * 0.86f} 0,{top} {W * 0.66f},{top * 0.84f + outer * 0.5f} "
                + $"{W},{top * 0.2f + outer} {W * 0.75f},{H * 0.72f + outer * 0.3f} 0,{H} {-W * 0.72f},{H * 0.74f}"
        );
        eye.Fill(white, SKColors.White);
        eye.Inside(white, () => Iris(eye, top));
        eye.Fill(
            $"{-W - 0.5f},{top * 0.1f}! {-W * 0.75f},{top * 0.84f} 0,{top - 1.6f} "
                + $"{W * 0.75f},{top * 0.9f + outer * 0.5f - 1} {W + 3.4f},{top * 0.42f + outer - 1}! "
                + $"{W + 1.6f},{top * 0.08f + outer} {W * 0.9f},{top * 0.1f + outer}! {W * 0.66f},{top * 0.66f + outer * 0.5f} "
                + $"0,{top + 1.9f} {-W * 0.62f},{top * 0.66f}",
            lash
        );
        if (shape.Hairs > 0)
            eye.Fill($"{W * 0.8f},{top * 0.5f + outer}! {W + 4.4f},{top * 0.05f + outer}! {W},{top * -0.1f + outer}!", lash);
        eye.Stroke($"{W * 0.8f},{H * 0.66f} 0,{H + 0.2f} {-W * 0.55f},{H * 0.82f}", lash.Alpha(0.75f), 1.1f, 0.8f, 0.1f);
        Brow(eye, wide);
    }

    void Iris(Sheet eye, float top)
    {
        float w = W * 0.84f;
        float h = H * 0.97f;
        float y = H - h + 0.2f;
        SKColor dark = Tone.Multiply(color, 0.38f, 0.30f, 0.46f);
        SKColor glow = Tone.Mix(color, SKColor.Parse("#fffbe0"), 0.6f);
        eye.Oval(-0.6f, y, w, h, dark);
        using SKPath inner = eye.Oval(-0.6f, y + 0.4f, w - 1.1f, h - 1.1f);
        eye.Fill(inner, Sheet.Gradient(y - h, y + h, Tone.Mix(dark, color, 0.4f), color, color, glow));
        eye.Inside(inner, () =>
        {
            eye.Oval(-0.6f, y + h * 0.75f, w * 0.7f, h * 0.34f, glow.Alpha(0.85f));
            bool slit = shape.IsSlit;
            eye.Oval(-0.6f, y + h * 0.02f, w * (slit ? 0.2f : 0.4f), h * (slit ? 0.6f : 0.42f), Tone.Multiply(color, 0.18f, 0.12f, 0.26f));
        });
        eye.Fill($"{-W - 2},{top - 2}! {W + 2},{top - 2}! {W + 2},{top * 0.4f}! 0,{top + 4.5f} {-W - 2},{top * 0.4f}!", lash.Alpha(0.35f));
    }

    /// <summary>The highlight is on the same side in both eyes, so it is not mirrored.</summary>
    void Sparkle(Sheet sheet, float x, float wide)
    {
        sheet.Oval(x - W * 0.36f, Height - H * 0.34f * wide, W * 0.29f, H * 0.23f, SKColors.White);
        sheet.Oval(x + W * 0.36f, Height + H * 0.42f, W * 0.17f, H * 0.13f, SKColors.White.Alpha(0.9f));
    }

    void Brow(Sheet eye, float wide)
    {
        float y = -H - 6.5f;
        float keen = (1 - wide) * 14 + MathF.Max(Lift, 0) * 0.4f;
        (float length, float arch, float width) = figure.Who.Face.Brows switch
        {
            "thick" => (1, 1.6f, 3.2f),
            "short" => (0.72f, 1.6f, 2.8f),
            "round" => (0.42f, 1.2f, 4),
            "straight" => (1, 0.4f, 2.2f),
            "arched" => (1, 3.2f, 1.8f),
            "drooping" => (1, 1.2f, 2),
            "keen" => (1, 1, 2.9f),
            _ => (1, 1.6f, 1.9f),
        };
        float worry = figure.Who.Face.Brows == "drooping" ? 1.8f : 0;
        eye.Stroke(
            $"{-W * 0.7f * length},{y + 1 + keen - worry} 0,{y - arch + keen * 0.4f} {W * 0.85f * length},{y + 1.4f - keen * 0.5f + worry}",
            figure.Hair.Line,
            width,
            0.5f,
            0.2f
        );
    }
}
