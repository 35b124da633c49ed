using System.Globalization;

namespace VEM.Engine;

/// <summary>
/// A value over time, written as its keys: <c>"0:2.4 0.16:0.9:InQuad 0.3:1"</c>. Each has its second, its value, and the ease with
/// which it is reached; without one it is reached evenly. Two keys at one time are a jump.
/// </summary>
public sealed class Curve
{
    readonly Key[] keys;

    readonly record struct Key(float Time, float Value, Ease Ease);

    Curve(Key[] keys) => this.keys = keys;

    /// <summary>The time of the last key.</summary>
    public float Length => keys[^1].Time;

    public static Curve Parse(string text, IFormatProvider? _ = null)
    {
        Key[] keys = [.. text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(ReadKey)];
        if (keys.Length == 0 || keys.Zip(keys.Skip(1)).Any(pair => pair.Second.Time < pair.First.Time))
            throw new FormatException("Its keys must follow one another in time.");
        return new Curve(keys);
    }

    static Key ReadKey(string text)
    {
        string[] parts = text.Split(':');
        if (parts.Length is < 2 or > 3)
            throw new FormatException("A key is written as second:value or second:value:ease.");
        return new Key(Number(parts[0]), Number(parts[1]), parts.Length == 3 ? Enum.Parse<Ease>(parts[2]) : Ease.Linear);
    }

    static float Number(string text) => float.Parse(text, NumberStyles.Float, CultureInfo.InvariantCulture);

    /// <summary>Before the first key and after the last one it stands still.</summary>
    public float At(float time)
    {
        int next = Next(time);
        if (next == 0 || next == keys.Length)
            return LastKey(time);
        (Key from, Key to) = (keys[next - 1], keys[next]);
        return from.Value + (to.Value - from.Value) * Easing.At(to.Ease, (time - from.Time) / (to.Time - from.Time));
    }

    /// <summary>The value of the last key, for what knows nothing in between.</summary>
    public float LastKey(float time) => keys[Math.Max(0, Next(time) - 1)].Value;

    int Next(float time)
    {
        int next = 0;
        while (next < keys.Length && keys[next].Time <= time)
            next++;
        return next;
    }
}
