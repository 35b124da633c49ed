/*
 * Reads built-in resources from one pack file and keeps the results. The constructor checks the
 * mark and reads the table of assets, then the bundle takes over the same stream. Load looks in
 * the cache first and calls Read only for a new pair of path and type. Write produces the layout
 * that the constructor expects: mark, number, table, files.
 */
using System.Text;

namespace VEM.Engine;

/// <summary>
/// The resources that are built into the program, by path without extension. They stay in memory after they have been loaded.
/// </summary>
public sealed class ResourcePack : IDisposable
{
    static ReadOnlySpan<byte> Mark => "PLRES1"u8;

    readonly AssetBundle bundle;
    readonly ILookup<string, AssetLocation> assets;
    readonly Dictionary<(string Path, Type Type), object?> loaded = [];

    public ResourcePack(string file)
    {
        FileStream stream = SharedFile.OpenRead(file);
        // The reader must leave the stream open, because the bundle goes on using it.
        using var reader = new BinaryReader(stream, Encoding.UTF8, leaveOpen: true);
        if (!reader.ReadBytes(Mark.Length).AsSpan().SequenceEqual(Mark))
            throw new InvalidDataException($"{file} holds no resources.");
        AssetLocation[] all = AssetTable.Read(reader, reader.ReadInt32());
        assets = all.ToLookup(asset => Path.ChangeExtension(asset.Key, null));
        bundle = new AssetBundle(stream, all);
    }

    /// <returns>Null if there is no such resource.</returns>
    public T? Load<T>(string path)
        where T : class
    {
        // The lock also covers the reading, so simultaneous requests for one resource read it
        // once. A null result is kept too.
        lock (loaded)
        {
            if (!loaded.TryGetValue((path, typeof(T)), out object? resource))
                loaded[(path, typeof(T))] = resource = Read(path, typeof(T));
            return (T?)resource;
        }
    }

    object? Read(string path, Type type)
    {
        // Assets that differ only in extension share a path; the first one that the type's reader
        // accepts is used.
        foreach (AssetLocation asset in assets[path])
        {
            AssetReader reader = AssetReaders.For(type, asset.Key);
            if (!reader.Fits(asset.Key))
                continue;
            var source = new AssetSource(bundle, asset);
            object resource = reader.Read(source);
            source.Finish();
            return resource;
        }
        return null;
    }

    /// <summary>Writes a pack with these files, in the order of their locations.</summary>
    public static void Write(Stream stream, IReadOnlyCollection<AssetLocation> assets, IEnumerable<byte[]> files)
    {
        var table = new MemoryStream();
        using (var writer = new BinaryWriter(table))
            AssetTable.Write(writer, assets);
        byte[] head = table.ToArray();
        stream.Write(Mark);
        // Where the first file starts: with a table of 90 bytes, 6 + 4 + 90 = 100.
        stream.Write(BitConverter.GetBytes(Mark.Length + sizeof(int) + head.Length));
        stream.Write(head);
        foreach (byte[] file in files)
            stream.Write(file);
    }

    public void Dispose() => bundle.Dispose();
}
