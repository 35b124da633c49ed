namespace VEM.Engine;

/// <summary>One asset in memory, with the number of those who use it.</summary>
sealed class SharedAsset(AssetLocation location, AssetReader reader)
{
    public AssetLocation Location { get; } = location;
    public AssetReader Reader { get; } = reader;
    public int Users { get; set; }

    /// <summary>The other assets that this one uses.</summary>
    public List<SharedAsset> Needs { get; } = [];
    public IReadOnlyCollection<Texture> Pictures { get; set; } = [];
    public long Weight { get; set; }

    /// <summary>Ends when the asset is there or has failed, and never fails itself.</summary>
    public Task Reading { get; set; } = Task.CompletedTask;
    public object? Value { get; set; }
    public Exception? Error { get; set; }
}
