using SkiaSharp;

namespace VEM.ContentBuilding.Light;

/// <summary>A surface that shows a place of the posed figure.</summary>
sealed class Paper : IDisposable
{
    /// <summary>The pixels per unit of silhouettes, and of what is so soft that few are enough.</summary>
    public const float Fine = 0.5f,
        Coarse = 0.125f;

    readonly SKSurface surface;
    readonly SKRectI place;

    /// <param name="density">Pixels per unit.</param>
    public Paper(SKRectI place, float density = Fine)
    {
        this.place = place;
        int width = (int)MathF.Ceiling(place.Width * density),
            height = (int)MathF.Ceiling(place.Height * density);
        surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        Canvas.Scale((float)width / place.Width, (float)height / place.Height);
        Canvas.Translate(-place.Left, -place.Top);
    }

    public SKCanvas Canvas => surface.Canvas;

    public Print Print() => new(surface.Snapshot(), place);

    public void Dispose() => surface.Dispose();
}

/// <summary>What was painted of a place. Mostly it serves as a silhouette.</summary>
sealed record Print(SKImage Image, SKRectI Place) : IDisposable
{
    /// <summary>Draws the silhouette in one colour, moved and blurred.</summary>
    public void Stamp(SKCanvas canvas, SKColor color, float x = 0, float y = 0, float blur = 0, SKBlendMode blend = SKBlendMode.SrcOver)
    {
        using SKColorFilter tint = SKColorFilter.CreateBlendMode(color, SKBlendMode.SrcIn);
        using SKImageFilter? soft = blur > 0 ? SKImageFilter.CreateBlur(blur, blur) : null;
        using var paint = new SKPaint
        {
            ColorFilter = tint,
            ImageFilter = soft,
            BlendMode = blend,
        };
        SKRect at = Place;
        at.Offset(x, y);
        canvas.DrawImage(Image, at, new SKSamplingOptions(SKFilterMode.Linear), paint);
    }

    /// <summary>Draws what was painted, in its own colours or in filtered ones.</summary>
    public void Draw(SKCanvas canvas, SKColorFilter? filter = null, SKBlendMode blend = SKBlendMode.SrcOver, SKImageFilter? image = null)
    {
        using var paint = new SKPaint
        {
            ColorFilter = filter,
            ImageFilter = image,
            BlendMode = blend,
        };
        canvas.DrawImage(Image, Place, new SKSamplingOptions(SKFilterMode.Linear), paint);
    }

    /// <summary>Returns the colour that it has from afar.</summary>
    public SKColor Average()
    {
        using var dot = new SKBitmap(1, 1, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(dot);
        canvas.DrawImage(Image, new SKRect(0, 0, 1, 1), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Nearest));
        return dot.GetPixel(0, 0);
    }

    public void Dispose() => Image.Dispose();
}
