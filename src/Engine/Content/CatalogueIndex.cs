/*
 * Looks up assets by key or label, and converts the list of bundles to and from its binary form.
 * The constructor builds both dictionaries from the bundles, and only the bundles are written;
 * Read parses them and builds the dictionaries anew. Write and ReadBundle must keep the same order
 * and sizes of fields, because apart from the mark at the start nothing in the data identifies
 * them.
 */
using System.Text;
using System.Text.RegularExpressions;

namespace VEM.Engine;

/// <summary>The contents of the catalogue: the location of each key, and the keys of each label.</summary>
public partial class CatalogueIndex
{
    /// <summary>
    /// Catalogue.Start compares with this instance by reference to see whether a catalogue has been
    /// loaded, so another index without bundles doesn't count as empty there.
    /// </summary>
    public static readonly CatalogueIndex Empty = new([]);

    static ReadOnlySpan<byte> Mark => "PLCAT1"u8;

    readonly Dictionary<string, AssetLocation> assets = [];
    readonly Dictionary<string, List<AssetLocation>> labels = [];

    public CatalogueIndex(IReadOnlyList<BundleLocation> bundles)
    {
        Bundles = bundles;
        foreach (BundleLocation bundle in bundles)
        {
            // If two bundles contain the same key, the later bundle in the list wins.
            foreach (AssetLocation asset in bundle.Assets)
                assets[asset.Key] = asset;
            foreach (string label in bundle.Labels)
            {
                if (!labels.TryGetValue(label, out List<AssetLocation>? labelled))
                    labels[label] = labelled = [];
                // A label belongs to the whole bundle, so it covers all of the bundle's assets.
                labelled.AddRange(bundle.Assets);
            }
        }
    }

    public IReadOnlyList<BundleLocation> Bundles { get; }

    public virtual AssetLocation? Find(string key) => assets.GetValueOrDefault(key);

    /// <summary>
    /// A key takes precedence over a label of the same name, which then yields just the one asset.
    /// </summary>
    public IReadOnlyList<AssetLocation> Locate(string keyOrLabel) =>
        Find(keyOrLabel) is { } asset ? [asset] : labels.GetValueOrDefault(keyOrLabel) ?? [];

    public void Write(Stream stream)
    {
        using var writer = new BinaryWriter(stream, Encoding.UTF8, leaveOpen: true);
        writer.Write(Mark);
        writer.Write(Bundles.Count);
        foreach (BundleLocation bundle in Bundles)
        {
            writer.Write(bundle.Name);
            writer.Write(bundle.Version);
            writer.Write(bundle.Length);
            // The hash has no length prefix; ReadBundle relies on it being 32 bytes, the size of a
            // SHA-256.
            writer.Write(bundle.Hash.Span);
            // The count is a single byte, which leaves room for up to 255 labels.
            writer.Write((byte)bundle.Labels.Count);
            foreach (string label in bundle.Labels)
                writer.Write(label);
            AssetTable.Write(writer, bundle.Assets);
        }
    }

    /// <exception cref="InvalidDataException">It is damaged, or has the form of another version.</exception>
    public static CatalogueIndex Read(byte[] data, BundleRequestOptions? options = null)
    {
        using var reader = new BinaryReader(new MemoryStream(data));
        // ReadBytes returns fewer bytes at the end of the data instead of throwing, so input that
        // is too short fails this comparison, too.
        if (!reader.ReadBytes(Mark.Length).AsSpan().SequenceEqual(Mark))
            throw new InvalidDataException("This is no catalogue of a known form.");
        var bundles = new List<BundleLocation>();
        try
        {
            for (int count = reader.ReadInt32(); count > 0; count--)
                bundles.Add(ReadBundle(reader, options ?? new()));
        }
        catch (Exception error) when (error is EndOfStreamException or FormatException or ArgumentException)
        {
            // Callers such as Catalogue handle InvalidDataException, so the reader's own errors
            // are turned into it.
            throw new InvalidDataException($"This is no catalogue of a known form: {error.Message}", error);
        }
        return new CatalogueIndex(bundles);
    }

    static BundleLocation ReadBundle(BinaryReader reader, BundleRequestOptions options)
    {
        // C# evaluates the arguments from left to right, which makes their order here the order of
        // reading: name, version, length, hash, labels, assets.
        var bundle = new BundleLocation(
            FileName(reader),
            FileName(reader),
            reader.ReadInt64(),
            reader.ReadBytes(32),
            [.. Enumerable.Range(0, reader.ReadByte()).Select(_ => reader.ReadString())],
            AssetTable.Read(reader)
        )
        {
            Options = options,
        };
        // The lengths are added as long, so that a large total can't overflow an int.
        if (bundle.Assets.Sum(asset => (long)asset.Length) > bundle.Length)
            throw new InvalidDataException($"{bundle} is shorter than its assets.");
        return bundle;
    }

    /// <summary>These names become paths on the player's disk, so only plain file names are allowed.</summary>
    static string FileName(BinaryReader reader)
    {
        string name = reader.ReadString();
        return PlainName().IsMatch(name) ? name : throw new InvalidDataException($"Not a bundle's name: {name}");
    }

    /// <summary>
    /// Dots and slashes don't match, so a name can't lead out of the folder. Unlike $, \z also
    /// rejects a line break at the end.
    /// </summary>
    [GeneratedRegex(@"^[A-Za-z0-9_-]{1,100}\z")]
    private static partial Regex PlainName();
}
