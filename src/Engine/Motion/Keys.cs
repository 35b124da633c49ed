namespace VEM.Engine;

/// <summary>
/// Keyframes, written as <c>"0:2.4 0.16:0.9:InQuad 0.3:1"</c>. Each has its time in seconds, its value, and optionally the easing towards
/// it, which is linear by default. Two keys at the same time are a jump.
/// </summary>
public sealed class Keys
{
    readonly Key[] keys;

    readonly record struct Key(float Time, string Value, Ease Ease);

    Keys(Key[] keys) => this.keys = keys;

    /// <summary>The time of the last key.</summary>
    public float Length => keys[^1].Time;

    public static Keys Parse(string text, IFormatProvider? _ = null)
    {
        Key[] keys = [.. text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(ReadKey)];
        if (keys.Length == 0 || keys.Zip(keys.Skip(1)).Any(pair => pair.Second.Time < pair.First.Time))
            throw new FormatException("Its keys must follow one another in time.");
        return new Keys(keys);
    }

    static Key ReadKey(string text)
    {
        string[] parts = text.Split(':');
        if (parts.Length is < 2 or > 3)
            throw new FormatException("A key is written as second:value or second:value:ease.");
        return new Key(TemplateValues.Number(parts[0]), parts[1], parts.Length == 3 ? Enum.Parse<Ease>(parts[2]) : Ease.Linear);
    }

    internal T[] Values<T>() => [.. keys.Select(key => (T)TemplateValues.Read(typeof(T), key.Value)!)];

    /// <summary>
    /// The keys around a time, and the progress between them. Before the first key and after the last one, both are the same.
    /// </summary>
    internal (int From, int To, float Part) Around(float time)
    {
        int next = 0;
        while (next < keys.Length && keys[next].Time <= time)
            next++;
        int last = Math.Max(0, next - 1);
        if (next == 0 || next == keys.Length)
            return (last, last, 0);
        return (last, next, Easing.At(keys[next].Ease, (time - keys[last].Time) / (keys[next].Time - keys[last].Time)));
    }
}
