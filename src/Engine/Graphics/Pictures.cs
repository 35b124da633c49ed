namespace VEM.Engine;

/// <summary>Finds pictures by path: built-in ones, whose source is set by the program, and downloaded ones that are in memory.</summary>
public static class Pictures
{
    static readonly Dictionary<string, Sprite?> known = [];

    /// <summary>Reads a built-in picture; null if it doesn't exist.</summary>
    public static Func<string, Sprite?> Source { get; set; } = _ => null;

    public static Sprite? Get(string path)
    {
        if (path.StartsWith("Assets/") && Catalogue.Main?.Loaded<Sprite>(path) is { } downloaded)
            return downloaded;
        if (!known.TryGetValue(path, out Sprite? sprite))
            known[path] = sprite = Source(path);
        return sprite;
    }

    /// <summary>Like <see cref="Get"/>, but logs an error if the picture doesn't exist.</summary>
    public static Sprite? Need(string path, Component asker)
    {
        Sprite? sprite = Get(path);
        if (sprite is null)
            MissingPictureException.Report(path, asker.Object?.Source);
        sprite?.Texture.UploadAhead();
        return sprite;
    }

    public static void Forget() => known.Clear();
}
