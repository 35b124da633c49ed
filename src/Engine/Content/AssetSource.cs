using System.Text;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>The data from which a reader creates an asset.</summary>
public sealed class AssetSource(AssetBundle bundle, AssetLocation location)
{
    public AssetLocation Location { get; } = location;

    public string Key => Location.Key;

    /// <summary>The estimated memory of the asset, including the neighbouring files from which it is created.</summary>
    internal long Weight { get; private set; } = location.Weight;

    /// <summary>The assets that its reader needs, by key.</summary>
    internal Dictionary<string, object> Needed { get; } = [];

    /// <summary>The textures that have been created from it so far.</summary>
    internal List<Texture> Pictures { get; init; } = [];

    /// <summary>Called on the game's thread when the asset has been read.</summary>
    internal void Finish() => Pictures.ForEach(texture => texture.EnlistIfRead());

    public byte[] Bytes() => bundle.Read(Location);

    public string Text()
    {
        byte[] data = Bytes();
        return Encoding.UTF8.GetString(data.AsSpan().StartsWith(Encoding.UTF8.Preamble) ? data.AsSpan(3) : data);
    }

    public SKImage Picture() => bundle.Picture(Location);

    /// <summary>Downloaded pictures are read immediately on a background thread, built-in ones when they are drawn.</summary>
    internal Texture Texture()
    {
        if (Location.Width == 0)
            return new Texture(Picture());
        var texture = new Texture(new SKSizeI(Location.Width, Location.Height), Picture) { IsQuickToRead = Location.Bundle is null };
        if (!texture.IsQuickToRead)
            texture.Read();
        Pictures.Add(texture);
        return texture;
    }

    /// <summary>A texture page of a figure, kept only with the detail with which it is drawn.</summary>
    internal Texture Page()
    {
        if (Location.Width == 0 || Location.Bundle is null)
            return Texture();
        float detail = GameLoop.IsRunning && GameLoop.Current.Textures is { } memory ? memory.FirstDetail(Location.Weight) : 1;
        var page = new Texture(new SKSizeI(Location.Width, Location.Height), Picture, detail);
        page.Read();
        Pictures.Add(page);
        return page;
    }

    SKImage Picture(float detail) => bundle.Picture(Location, detail);

    internal string KeyBeside(string name) => Key[..(Key.LastIndexOf('/') + 1)] + name;

    /// <summary>Returns another file in the same folder, such as a skeleton's atlas.</summary>
    public AssetSource Beside(string name)
    {
        string key = KeyBeside(name);
        AssetLocation found = bundle.Find(key) ?? throw new FileNotFoundException($"{Key} needs {key}.");
        Weight += found.Weight;
        return new AssetSource(bundle, found) { Pictures = Pictures };
    }
}
