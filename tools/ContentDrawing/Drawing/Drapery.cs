using SkiaSharp;

namespace VEM.ContentBuilding.Drawing;

/// <summary>Paints the folds of hanging cloth. Each has a soft side and one sharp edge, and runs out at both ends.</summary>
static class Drapery
{
    const string Code = """
        uniform float2 top;
        uniform float2 way;
        uniform float reach;
        uniform float gap;
        uniform float seed;
        uniform float soft;
        uniform half4 dark;
        uniform half4 light;

        float chance(float n) {
            float p = fract(n * 0.1031 + seed * 0.377);
            p *= p + 33.33;
            return fract(p * (p + p));
        }

        // How deep the fold with a number is at a height, from 0 at the top of the cloth to 1 at its end. Some folds are left out.
        float depth(float n, float y) {
            float from = chance(n) * 0.75 - 0.3, to = from + 0.55 + 0.5 * chance(n + 31.0);
            return smoothstep(from, mix(from, to, 0.45), y) * (1.0 - smoothstep(mix(from, to, 0.55), to, y)) * smoothstep(0.2, 0.75, chance(n + 57.0));
        }

        // Folds stand side by side, a little wider and further apart towards the bottom, and wavy. x counts them, and k leads from the edge of
        // one to that of the next. The shade gets deeper towards an edge, and the cloth behind the edge catches the light.
        half4 main(float2 p) {
            float2 d = p - top;
            float y = dot(d, way) / reach, x = dot(d, float2(way.y, -way.x)) / gap;
            x /= 0.75 + 0.5 * y;
            x += 0.45 * sin(y * 2.6 + seed * 3.0) + 0.22 * sin(y * 5.3 + x * 1.3 + seed * 1.7) + 0.3 * sin(x * 1.9 + seed) + seed;
            float n = floor(x), k = x - n;
            float here = depth(n, y), before = depth(n - 1.0, y);
            float shade = clamp((k - 1.0 + 0.85 * here) / (0.85 * here + 0.01), 0.0, 1.0);
            shade = shade * shade * min(1.0, here * 1.6) * (1.0 - smoothstep(1.0 - soft, 1.0, k));
            float shine = clamp(1.0 - k / (0.5 * before + 0.01), 0.0, 1.0);
            shine = shine * min(1.0, before * 1.5) * smoothstep(0.0, soft, k);
            half4 c = dark * half(shade);
            return c + light * half(shine) * (1.0 - c.a);
        }
        """;

    static readonly SKRuntimeEffect effect = SKRuntimeEffect.CreateShader(Code, out string errors)
        ?? throw new InvalidOperationException(errors);

    /// <param name="place">The bounds of the cloth.</param>
    /// <param name="top">Where the cloth hangs from.</param>
    /// <param name="bottom">Where it ends.</param>
    /// <param name="gap">The distance between two folds.</param>
    /// <param name="soft">How soft the edge of a fold is, as a fraction of this distance.</param>
    public static SKShader Folds(SKRect place, SKPoint top, SKPoint bottom, float gap, Tone tone, float soft)
    {
        using SKRuntimeEffectUniforms values = new(effect);
        SKPoint way = bottom - top;
        values["top"] = new[] { top.X, top.Y };
        values["way"] = new[] { way.X / way.Length, way.Y / way.Length };
        values["reach"] = way.Length;
        values["gap"] = gap;
        values["seed"] = (top.X * 0.37f + top.Y * 0.11f + way.Length * 0.05f) % 17;
        values["soft"] = soft;
        values["dark"] = Color(Tone.Mix(tone.Deep, tone.Shade, 0.35f), 0.75f);
        values["light"] = Color(tone.Light, 0.5f);
        using SKShader folds = effect.ToShader(values);
        // They are computed once, and not each time that the drawing is painted.
        using SKSurface surface = SKSurface.Create(
            new SKImageInfo((int)MathF.Ceiling(place.Width), (int)MathF.Ceiling(place.Height), SKColorType.Rgba8888, SKAlphaType.Premul)
        );
        surface.Canvas.Translate(-place.Left, -place.Top);
        using var paint = new SKPaint { Shader = folds };
        surface.Canvas.DrawPaint(paint);
        using SKImage image = surface.Snapshot();
        return image.ToShader(
            SKShaderTileMode.Clamp,
            SKShaderTileMode.Clamp,
            new SKSamplingOptions(SKFilterMode.Linear),
            SKMatrix.CreateTranslation(place.Left, place.Top)
        );
    }

    static float[] Color(SKColor color, float alpha) =>
        [color.Red / 255f * alpha, color.Green / 255f * alpha, color.Blue / 255f * alpha, alpha];
}
