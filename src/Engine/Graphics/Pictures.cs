namespace VEM.Engine;

/// <summary>Built-in pictures by path. Where they come from is set once, by the program.</summary>
public static class Pictures
{
    static readonly Dictionary<string, Sprite?> known = [];

    /// <summary>Reads a built-in picture; null where there is none.</summary>
    public static Func<string, Sprite?> Source { get; set; } = _ => null;

    public static Sprite? Get(string path)
    {
        if (!known.TryGetValue(path, out Sprite? sprite))
            known[path] = sprite = Source(path);
        return sprite;
    }

    public static void Forget() => known.Clear();
}
