using System.Text;

namespace VEM.Engine;

/// <summary>One downloadable file of the catalogue, which holds the assets of a folder or of several.</summary>
public sealed class BundleLocation
{
    public BundleLocation(
        string name,
        string version,
        long length,
        ReadOnlyMemory<byte> hash,
        IReadOnlyList<string> labels,
        IReadOnlyList<AssetLocation> assets
    )
    {
        Name = name;
        Version = version;
        Length = length;
        Hash = hash;
        Labels = labels;
        Assets = assets;
        foreach (AssetLocation asset in assets)
            asset.Bundle = this;
    }

    /// <summary>The same for all versions of the bundle.</summary>
    public string Name { get; }

    /// <summary>The file's name without its extension; new content has a new one.</summary>
    public string Version { get; }

    public long Length { get; }

    /// <summary>The file's SHA-256.</summary>
    public ReadOnlyMemory<byte> Hash { get; }

    public IReadOnlyList<string> Labels { get; }

    public IReadOnlyList<AssetLocation> Assets { get; }

    public BundleRequestOptions Options { get; set; } = new();

    /// <summary>The file's place below the content server's address, and below a cache folder.</summary>
    public string File => $"{Name}/{Version}.bundle";

    /// <summary>What the cipher adds to the password for this file.</summary>
    public byte[] Salt => SaltOf(Version);

    internal static byte[] SaltOf(string version) => Encoding.UTF8.GetBytes(version);

    public override string ToString() => File;
}
