namespace VEM.Engine;

/// <summary>How each type of asset is created from its file. New types must be registered before they are first loaded.</summary>
public static class AssetReaders
{
    /// <summary>The newest first.</summary>
    static readonly List<(Type Type, AssetReader Reader)> readers = [];

    static AssetReaders()
    {
        Register(source => source.Bytes());
        Register(source => source.Text(), [".prefab", ".asset", ".csv", ".txt"], onGameThread: true);
        Register(source => source.Picture(), [".png"]);
        Register(ReadSprite, [".png"], unload: sprite => sprite.Texture.Dispose());
        Register(ReadSkeleton, ["_SkeletonData.asset"], needs: source =>
            SkeletonAtlas.SharedPages(AtlasOf(source)).Select(source.KeyBeside)
        );
        Register(source => SoundClip.FromOgg(source.Bytes()), [".ogg"]);
        Register(
            source => Templates.Read(source.Key, source.Text()),
            [".prefab"],
            onGameThread: true,
            unload: Templates.Forget,
            needs: source => Templates.AssetsIn(source.Text())
        );
    }

    /// <param name="endings">
    /// The endings of this type's keys. They find built-in resources, whose paths have no extension. If a load doesn't specify a type, they
    /// select the newest registered type that fits. Without endings, the type can be created from any file.
    /// </param>
    /// <param name="onGameThread">
    /// Whether the game's thread must create the asset, because that uses the game's state. Others are created on background threads.
    /// </param>
    /// <param name="unload">Frees the asset when it is no longer used. By default, disposable assets are disposed of.</param>
    /// <param name="needs">The keys of other assets that must be loaded before this one, and stay in memory as long as it does.</param>
    public static void Register<T>(
        Func<AssetSource, T> read,
        string[]? endings = null,
        bool onGameThread = false,
        Action<T>? unload = null,
        Func<AssetSource, IEnumerable<string>>? needs = null
    )
        where T : class
    {
        Action<object> free = unload is null ? asset => (asset as IDisposable)?.Dispose() : asset => unload((T)asset);
        lock (readers)
        {
            readers.RemoveAll(other => other.Type == typeof(T));
            readers.Insert(0, (typeof(T), new AssetReader(typeof(T), read, endings ?? [], onGameThread, free, needs ?? (_ => []))));
        }
    }

    /// <summary>All types that can be read.</summary>
    public static Type[] Types
    {
        get
        {
            lock (readers)
                return [.. readers.Select(each => each.Type)];
        }
    }

    internal static AssetReader For(Type type, string key)
    {
        lock (readers)
        {
            foreach (var (known, reader) in readers)
            {
                if (type == known || (type == typeof(object) && (known == typeof(byte[]) || reader.Endings.Any(key.EndsWith))))
                    return reader;
            }
        }
        throw new InvalidOperationException($"Nothing tells how a {type.Name} is read. Register it with {nameof(AssetReaders)}.");
    }

    static Sprite ReadSprite(AssetSource source)
    {
        Texture picture = source.Texture();
        var (parts, opaque) = PictureParts.Of(picture);
        return new Sprite(picture, source.Location.PixelsPerUnit, source.Location.Border)
        {
            Name = Path.GetFileNameWithoutExtension(source.Key),
            Parts = parts,
            Opaque = opaque,
        };
    }

    static SkeletonData ReadSkeleton(AssetSource source)
    {
        SkeletonAtlas atlas = SkeletonAtlas.Read(AtlasOf(source), (page, isShared) =>
            isShared ? ((Sprite)source.Needed[source.KeyBeside(page)]).Texture : source.Beside(page).Page()
        );
        return SkeletonData.Read(source.Bytes(), atlas);
    }

    static byte[] AtlasOf(AssetSource skeleton) =>
        skeleton.Beside(Path.GetFileName(skeleton.Key).Replace("_SkeletonData.asset", ".atlas")).Bytes();
}

sealed record AssetReader(
    Type Type,
    Func<AssetSource, object> Read,
    string[] Endings,
    bool OnGameThread,
    Action<object> Unload,
    Func<AssetSource, IEnumerable<string>> Needs
)
{
    public bool Fits(string key) => Endings.Length == 0 || Endings.Any(key.EndsWith);
}
