using SkiaSharp;

namespace VEM.Engine;

// What fills a window beside the stage when it has another shape: a dark sky with some faint stars.
public sealed partial class StageRenderer
{
    const int StarsInBar = 28;

    static readonly SKPaint night = new() { Color = new SKColor(0x14, 0x18, 0x40) };
    static readonly SKPaint star = new() { IsAntialias = true };

    static void Clear(SKCanvas canvas, int width, int height, SKColor background)
    {
        canvas.Clear(background);
        float scale = Math.Min(width / Stage.Size.X, height / Stage.Size.Y),
            beside = (width - Stage.Size.X * scale) / 2,
            above = (height - Stage.Size.Y * scale) / 2;
        if (beside < 1 && above < 1)
            return;
        foreach (int end in (int[])[0, 1])
        {
            SKRect bar =
                beside > above
                    ? SKRect.Create(end * (width - beside), 0, beside, height)
                    : SKRect.Create(0, end * (height - above), width, above);
            canvas.DrawRect(bar, night);
            for (int i = 1; i <= StarsInBar; i++)
            {
                // Multiples of these two numbers spread evenly, and yet without a pattern.
                float x = bar.Left + bar.Width * ((i + 0.5f * end) * 0.7549f % 1),
                    y = bar.Top + bar.Height * ((i + 0.5f * end) * 0.5698f % 1);
                star.Color = new SKColor(0xc8, 0xd4, 0xff, (byte)(40 + i * 37 % 80));
                canvas.DrawCircle(x, y, (0.8f + i % 3 * 0.4f) * scale, star);
            }
        }
    }
}
