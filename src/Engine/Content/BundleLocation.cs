using System.Text;

namespace VEM.Engine;

/// <summary>A downloadable file of the catalogue. It contains the assets of one or more folders.</summary>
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

    /// <summary>The bundle's name, which is the same for all of its versions.</summary>
    public string Name { get; }

    /// <summary>The file's name without its extension. It changes with the content.</summary>
    public string Version { get; }

    public long Length { get; }

    /// <summary>The file's SHA-256.</summary>
    public ReadOnlyMemory<byte> Hash { get; }

    public IReadOnlyList<string> Labels { get; }

    public IReadOnlyList<AssetLocation> Assets { get; }

    public BundleRequestOptions Options { get; set; } = new();

    /// <summary>The file's path below the content server's address.</summary>
    public string File => $"{Name}/{Version}.bundle";

    /// <summary>The file's path in a folder of bundles, as the system itself writes it.</summary>
    public string PathIn(string folder) => Path.Combine(folder, Name, Version + ".bundle");

    /// <summary>The salt that is combined with the password for this file.</summary>
    public byte[] Salt => SaltOf(Version);

    internal static byte[] SaltOf(string version) => Encoding.UTF8.GetBytes(version);

    public override string ToString() => File;
}
