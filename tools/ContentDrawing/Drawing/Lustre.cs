using SkiaSharp;

namespace VEM.ContentBuilding.Drawing;

/// <summary>How a material reflects the light.</summary>
public enum Sheen
{
    /// <summary>Hair, skin and whatever else is no cloth and doesn't shine.</summary>
    Plain,
    Cloth,
    Silk,
    Leather,
    Metal,
}

/// <summary>The colours of lit materials.</summary>
static class Lustre
{
    /// <summary>Returns the colours of a lit surface, from the corner that faces the lamp to the other.</summary>
    public static SKShader Of(SKPath shape, Tone tone)
    {
        SKRect box = shape.TightBounds;
        float lean = MathF.Min(box.Width, box.Height * 0.6f) * 0.5f;
        SKColor high = Tone.Mix(tone.Base, tone.Light, 0.8f),
            low = Tone.Mix(tone.Base, tone.Shade, 0.45f);
        (SKColor[] colors, float[] stops) = tone.Sheen switch
        {
            Sheen.Metal => (
                (SKColor[])
                    [
                        tone.Light,
                        Tone.Mix(tone.Base, tone.Light, 0.35f),
                        Tone.Mix(tone.Base, tone.Shade, 0.7f),
                        high,
                        tone.Base,
                        tone.Shade,
                    ],
                (float[])[0, 0.3f, 0.5f, 0.58f, 0.74f, 1]
            ),
            Sheen.Silk => ([high, tone.Base, Tone.Mix(tone.Base, tone.Light, 0.5f), tone.Base, low], [0, 0.3f, 0.44f, 0.62f, 1]),
            Sheen.Leather => ([tone.Base, Tone.Mix(tone.Base, tone.Light, 0.45f), tone.Base, tone.Shade], [0, 0.16f, 0.34f, 1]),
            _ => ([high, Tone.Mix(tone.Base, tone.Light, 0.12f), low], [0, 0.5f, 1]),
        };
        return SKShader.CreateLinearGradient(
            new SKPoint(box.MidX - lean, box.Top),
            new SKPoint(box.MidX + lean, box.Bottom),
            colors,
            stops,
            SKShaderTileMode.Clamp
        );
    }
}
