using System.Text;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>What a reader gets to make an asset of.</summary>
public sealed class AssetSource(AssetBundle bundle, AssetLocation location)
{
    public AssetLocation Location { get; } = location;

    public string Key => Location.Key;

    /// <summary>About the memory that the asset takes, with the files beside it that it was made of.</summary>
    internal long Weight { get; private set; } = location.Weight;

    /// <summary>What its reader has asked for beforehand, by key.</summary>
    internal Dictionary<string, object> Needed { get; } = [];

    /// <summary>Those that were made of it so far.</summary>
    internal List<Texture> Pictures { get; init; } = [];

    /// <summary>On the game's thread, when the asset is read.</summary>
    internal void Finish() => Pictures.ForEach(texture => texture.EnlistIfRead());

    public byte[] Bytes() => bundle.Read(Location);

    public string Text()
    {
        byte[] data = Bytes();
        return Encoding.UTF8.GetString(data.AsSpan().StartsWith(Encoding.UTF8.Preamble) ? data.AsSpan(3) : data);
    }

    public SKImage Picture() => bundle.Picture(Location);

    /// <summary>A downloaded picture is read at once on a background thread; a built-in one when it is drawn.</summary>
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

    /// <summary>A page of a figure's parts, held with the detail with which it is drawn.</summary>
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

    /// <summary>Another file of the same folder, such as a skeleton's atlas.</summary>
    public AssetSource Beside(string name)
    {
        string key = KeyBeside(name);
        AssetLocation found = bundle.Find(key) ?? throw new FileNotFoundException($"{Key} needs {key}.");
        Weight += found.Weight;
        return new AssetSource(bundle, found) { Pictures = Pictures };
    }
}
