namespace VEM.ContentBuilding.Items;

/// <summary>Draws things with ink outlines, lit from the upper left, on a sheet of 64 by 64 units.</summary>
sealed class Pencil(SKCanvas canvas)
{
    public const float Sheet = 64;

    const float EdgeWidth = 2.4f;

    /// <summary>Draws a solid shape with its outline.</summary>
    public void Form(string outline, ItemTone tone)
    {
        using SKPath path = Parse(outline);
        using var ink = Stroke(ItemTone.Ink, EdgeWidth * 2);
        canvas.DrawPath(path, ink);
        Fill(path, tone);
    }

    /// <summary>Draws a shape on top of another, without an outline.</summary>
    public void Face(string outline, ItemTone tone)
    {
        using SKPath path = Parse(outline);
        Fill(path, tone);
    }

    public void Face(string outline, SKColor color, float strength = 1)
    {
        using SKPath path = Parse(outline);
        using var paint = new SKPaint { IsAntialias = true, Color = Faint(color, strength) };
        canvas.DrawPath(path, paint);
    }

    /// <summary>Draws a thick line with an outline, such as a shaft, a cord or a handle.</summary>
    public void Rod(string line, ItemTone tone, float width)
    {
        Line(line, ItemTone.Ink, width + EdgeWidth * 2);
        using SKPath path = Parse(line);
        using var paint = Stroke(tone.Mid, width);
        using var shader = Slope(path.Bounds, tone);
        paint.Shader = shader;
        canvas.DrawPath(path, paint);
    }

    public void Line(string line, SKColor color, float width = 1.6f, float strength = 1)
    {
        using SKPath path = Parse(line);
        using var paint = Stroke(Faint(color, strength), width);
        canvas.DrawPath(path, paint);
    }

    /// <summary>Draws the highlight on a polished surface.</summary>
    public void Shine(string line, float width = 2, float strength = 0.85f) => Line(line, SKColors.White, width, strength);

    public void Glow(float x, float y, float radius, SKColor color, float strength = 0.8f)
    {
        SKColor[] colors = [Faint(color, strength), Faint(color, strength * 0.35f), Faint(color, 0)];
        using var shader = SKShader.CreateRadialGradient(new SKPoint(x, y), radius, colors, [0, 0.5f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        canvas.DrawCircle(x, y, radius, paint);
    }

    public void Sparkle(float x, float y, float size)
    {
        string star = Outline.Sparkle(x, y, size);
        Line(star, ItemTone.Ink, 2.2f);
        Face(star, SKColors.White);
    }

    /// <summary>Draws something around its own origin, at a position on the sheet.</summary>
    public void At(float x, float y, Action draw, float turn = 0, float scale = 1, float? tall = null)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.RotateDegrees(turn);
        canvas.Scale(scale, tall ?? scale);
        draw();
        canvas.Restore();
    }

    /// <summary>Draws something and its mirror image on the other side of the sheet's middle.</summary>
    public void BothSides(Action draw)
    {
        draw();
        At(Sheet, 0, draw, scale: -1, tall: 1);
    }

    void Fill(SKPath path, ItemTone tone)
    {
        using var shader = Slope(path.Bounds, tone);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        canvas.DrawPath(path, paint);
    }

    static SKShader Slope(SKRect area, ItemTone tone)
    {
        // On a wide area, even a small angle would make the light run from side to side.
        float height = area.Height / Math.Max(area.Width, 1);
        float lean = Math.Min(area.Width, area.Height) * 0.2f * Math.Min(1, height * height);
        return SKShader.CreateLinearGradient(
            new SKPoint(area.MidX - lean, area.Top),
            new SKPoint(area.MidX + lean, area.Bottom),
            [tone.Light, tone.Mid, tone.Dark],
            [0, 0.5f, 1],
            SKShaderTileMode.Clamp
        );
    }

    static SKPaint Stroke(SKColor color, float width) =>
        new()
        {
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeJoin = SKStrokeJoin.Round,
            StrokeCap = SKStrokeCap.Round,
            StrokeWidth = width,
            Color = color,
        };

    static SKColor Faint(SKColor color, float strength) => color.WithAlpha((byte)MathF.Round(255 * strength));

    static SKPath Parse(string outline) => SKPath.ParseSvgPathData(outline) ?? throw new FormatException($"This is no outline: {outline}");
}
