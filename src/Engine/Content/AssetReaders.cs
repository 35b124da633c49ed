using SkiaSharp;

namespace VEM.Engine;

/// <summary>How each type of asset is made of its file. A new type is registered once, before it is first loaded.</summary>
public static class AssetReaders
{
    static readonly Dictionary<Type, AssetReader> readers = [];

    static AssetReaders()
    {
        Register(source => source.Text(), onGameThread: true);
        Register(source => source.Bytes());
        Register(source => source.Picture(), [".png"]);
        Register(
            source => new Sprite(source.Picture(), source.Location.PixelsPerUnit, source.Location.Border)
            {
                Name = Path.GetFileNameWithoutExtension(source.Key),
            },
            [".png"],
            unload: sprite => sprite.Image.Dispose()
        );
        Register(ReadSkeleton, ["_SkeletonData.asset"]);
    }

    /// <param name="endings">
    /// How the keys of this type end. A built-in resource, whose path has no extension, is found by them, and a load of an
    /// unnamed type takes the first registered type with the key's ending. Without any the type can be made of every file.
    /// </param>
    /// <param name="onGameThread">For types whose making touches the game's own state; others are made beside it.</param>
    /// <param name="unload">What frees the asset when nobody uses it; without it a disposable one is disposed of.</param>
    public static void Register<T>(
        Func<AssetSource, T> read,
        string[]? endings = null,
        bool onGameThread = false,
        Action<T>? unload = null
    )
        where T : class =>
        readers[typeof(T)] = new AssetReader(
            read,
            endings ?? [],
            onGameThread,
            asset =>
            {
                if (unload is not null)
                    unload((T)asset);
                else
                    (asset as IDisposable)?.Dispose();
            }
        );

    internal static AssetReader For(Type type, string key)
    {
        if (readers.TryGetValue(type, out AssetReader? reader))
            return reader;
        if (type == typeof(object))
            return readers.Values.FirstOrDefault(other => other.Endings.Any(key.EndsWith)) ?? readers[typeof(byte[])];
        throw new InvalidOperationException($"Nothing tells how a {type.Name} is read. Register it with {nameof(AssetReaders)}.");
    }

    static SkeletonData ReadSkeleton(AssetSource source)
    {
        string name = Path.GetFileName(source.Key).Replace("_SkeletonData.asset", ".atlas");
        SkeletonAtlas atlas = SkeletonAtlas.Read(source.Beside(name).Bytes(), page => source.Beside(page).Picture());
        return SkeletonData.Read(source.Bytes(), atlas);
    }
}

sealed record AssetReader(Func<AssetSource, object> Read, string[] Endings, bool OnGameThread, Action<object> Unload);
