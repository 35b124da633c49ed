namespace VEM.Engine;

/// <summary>Pictures by path: built-in ones, whose source the program sets, and those of the downloaded assets that are in memory.</summary>
public static class Pictures
{
    static readonly Dictionary<string, Sprite?> known = [];

    /// <summary>Reads a built-in picture; null where there is none.</summary>
    public static Func<string, Sprite?> Source { get; set; } = _ => null;

    public static Sprite? Get(string path)
    {
        if (path.StartsWith("Assets/") && Catalogue.Main?.Loaded<Sprite>(path) is { } downloaded)
            return downloaded;
        if (!known.TryGetValue(path, out Sprite? sprite))
            known[path] = sprite = Source(path);
        return sprite;
    }

    /// <summary>As <see cref="Get"/>, but logs an error if there is no such picture.</summary>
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
