namespace VEM.Engine;

/// <summary>A number that changes over time, written as <see cref="Keys"/>.</summary>
public sealed class Curve
{
    readonly Keys keys;
    readonly float[] values;

    Curve(Keys keys) => (this.keys, values) = (keys, keys.Values<float>());

    /// <summary>The time of the last key.</summary>
    public float Length => keys.Length;

    public static Curve Parse(string text, IFormatProvider? _ = null) => new(Keys.Parse(text));

    /// <summary>Constant before the first key and after the last one.</summary>
    public float At(float time)
    {
        (int from, int to, float part) = keys.Around(time);
        return values[from] + (values[to] - values[from]) * part;
    }

    /// <summary>The value of the last key at or before a time, for values that can't be interpolated.</summary>
    public float LastKey(float time) => values[keys.Around(time).From];
}
