namespace VEM.Title;

/// <summary>A picture with a gleam that runs over it at regular intervals.</summary>
public sealed class GleamingImage : Image
{
    const float Width = 0.16f;
    const float Lean = 0.35f;
    readonly SKPaint light = new() { BlendMode = SKBlendMode.SrcATop };
    float time;

    /// <summary>The duration of a gleam, in seconds.</summary>
    public float Seconds { get; set; } = 1.1f;

    /// <summary>The time between the starts of two gleams, in seconds.</summary>
    public float Period { get; set; } = 7;

    /// <summary>The time until the first gleam, in seconds.</summary>
    public float Delay { get; set; }

    protected override void OnEnable() => time = -Delay;

    protected override void Update()
    {
        time += Clock.RealDelta;
        if (time >= Period)
            time -= Period;
    }

    bool IsGleaming => time >= 0 && time <= Seconds;

    protected override int? Appearance => IsGleaming ? null : base.Appearance;

    protected override void Paint(Painter painter)
    {
        if (!IsGleaming)
        {
            base.Paint(painter);
            return;
        }
        // Use a separate layer, so that the light only falls on the picture, and not on what is behind its transparent parts.
        SKRect area = Place.Rect.ToDrawing();
        int before = painter.Canvas.SaveLayer(area, null);
        base.Paint(painter);
        PaintLight(painter.Canvas, area, Easing.At(Ease.InOutSine, time / Seconds));
        painter.Canvas.RestoreToCount(before);
    }

    void PaintLight(SKCanvas canvas, SKRect area, float part)
    {
        float reach = area.Width * Width;
        float x = area.Left - reach * 2 + (area.Width + reach * 4) * part;
        using SKShader band = SKShader.CreateLinearGradient(
            new SKPoint(x - reach, 0),
            new SKPoint(x + reach, reach * 2 * Lean),
            [new SKColor(0x00ffffff), new SKColor(0xd0fff8e0), new SKColor(0x00ffffff)],
            SKShaderTileMode.Clamp
        );
        light.Shader = band;
        canvas.DrawRect(area, light);
        light.Shader = null;
    }

    public override void Dispose() => light.Dispose();
}
