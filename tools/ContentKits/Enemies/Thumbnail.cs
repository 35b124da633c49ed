namespace VEM.ContentBuilding.Enemies;

/// <summary>A square picture of an enemy's face, on a background of its colour.</summary>
/// <param name="Folder">Below the folder of all thumbnails.</param>
/// <param name="Size">In units of the stage.</param>
/// <param name="Reach">The size of the visible area as a multiple of the face's size.</param>
sealed record Thumbnail(string Folder, int Size, float Reach)
{
    /// <summary>Pixels per unit of the stage.</summary>
    public const float Density = 1.5f;

    const int Rays = 12;

    public static readonly IReadOnlyList<Thumbnail> All = [new("Thumb_005/L", 160, 1.45f), new("Thumb_003", 128, 1.3f)];

    public byte[] Draw(Enemy enemy)
    {
        int pixels = (int)(Size * Density);
        using SKSurface surface = SKSurface.Create(new SKImageInfo(pixels, pixels));
        SKCanvas canvas = surface.Canvas;
        SKRect face = enemy.Drawing.Face;
        canvas.Translate(pixels / 2f, pixels / 2f);
        Ground(canvas, pixels * 0.75f, Dye.Cloth(enemy.Drawing.Backdrop));
        canvas.Scale(pixels / (face.Width * Reach));
        canvas.Translate(-face.MidX, -face.MidY);
        enemy.Draw(canvas);
        using SKImage image = surface.Snapshot();
        return image.Png();
    }

    static void Ground(SKCanvas canvas, float radius, Tone tone)
    {
        SKColor[] colors = [SKColors.White, tone.Light, tone.Base, tone.Deep];
        using SKShader light = SKShader.CreateRadialGradient(SKPoint.Empty, radius, colors, SKShaderTileMode.Clamp);
        using var ground = new SKPaint { Shader = light };
        canvas.DrawPaint(ground);
        using var ray = new SKPaint { Color = SKColors.White.Alpha(0.14f), IsAntialias = true };
        for (int i = 0; i < Rays; i++)
            canvas.DrawArc(new SKRect(-radius, -radius, radius, radius), 360f * i / Rays, 180f / Rays, useCenter: true, ray);
    }
}
