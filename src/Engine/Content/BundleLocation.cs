using System.Text;

namespace VEM.Engine;

/// <summary>One downloadable file of the catalogue, which holds the assets of a folder or of several.</summary>
public sealed class BundleLocation(string name, string version, long length, byte[] hash)
{
    /// <summary>The same for all versions of the bundle.</summary>
    public string Name { get; } = name;

    /// <summary>The file's name without its extension; new content has a new one.</summary>
    public string Version { get; } = version;

    public long Length { get; } = length;

    /// <summary>The file's SHA-256.</summary>
    public ReadOnlyMemory<byte> Hash { get; } = hash;

    /// <summary>The file's place below the content server's address, and below a cache folder.</summary>
    public string File => $"{Name}/{Version}.bundle";

    /// <summary>What the cipher adds to the password for this file.</summary>
    public byte[] Salt => SaltOf(Version);

    public IReadOnlyList<string> Labels { get; init; } = [];

    public IReadOnlyList<AssetLocation> Assets { get; internal set; } = [];

    public BundleRequestOptions Options { get; set; } = new();

    internal static byte[] SaltOf(string version) => Encoding.UTF8.GetBytes(version);

    public override string ToString() => File;
}
