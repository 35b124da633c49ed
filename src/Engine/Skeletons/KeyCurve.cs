using System.Text.Json;

namespace VEM.Engine;

/// <summary>The interpolation between two keys.</summary>
internal abstract class KeyCurve
{
    static readonly KeyCurve linear = new Linear();
    static readonly KeyCurve stepped = new Stepped();
    static readonly KeyCurve sine = new Sine();

    /// <param name="way">The elapsed time as a fraction of the time between the keys.</param>
    /// <returns>The fraction of the change.</returns>
    public abstract float At(float way);

    public static KeyCurve Read(JsonElement key)
    {
        if (!key.TryGetProperty("curve", out JsonElement curve))
            return linear;
        if (curve.ValueKind == JsonValueKind.Array)
            return new Bezier(curve[0].GetSingle(), curve[1].GetSingle(), curve[2].GetSingle(), curve[3].GetSingle());
        return curve.GetString() switch
        {
            "linear" => linear,
            "stepped" => stepped,
            "sine" => sine,
            string other => throw new InvalidDataException($"'{other}' is no curve."),
            null => linear,
        };
    }

    sealed class Linear : KeyCurve
    {
        public override float At(float way) => way;
    }

    sealed class Stepped : KeyCurve
    {
        public override float At(float way) => 0;
    }

    sealed class Sine : KeyCurve
    {
        public override float At(float way) => (1 - MathF.Cos(way * MathF.PI)) / 2;
    }

    /// <summary>A cubic Bézier curve over time from (0, 0) to (1, 1) with two control points.</summary>
    sealed class Bezier(float x1, float y1, float x2, float y2) : KeyCurve
    {
        public override float At(float way)
        {
            // Bisection works for every curve whose time always increases. 14 steps are more precise than a pixel.
            float low = 0;
            float high = 1;
            for (int i = 0; i < 14; i++)
            {
                float middle = (low + high) / 2;
                if (Cubic(x1, x2, middle) < way)
                    low = middle;
                else
                    high = middle;
            }
            return Cubic(y1, y2, (low + high) / 2);
        }

        static float Cubic(float a, float b, float t) => ((1 + 3 * (a - b)) * t + 3 * (b - 2 * a)) * t * t + 3 * a * t;
    }
}
