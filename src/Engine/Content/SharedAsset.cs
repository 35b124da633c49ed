namespace VEM.Engine;

/// <summary>An asset in memory, with the number of its users.</summary>
sealed class SharedAsset(AssetLocation location, AssetReader reader)
{
    public AssetLocation Location { get; } = location;
    public AssetReader Reader { get; } = reader;
    public int Users { get; set; }

    /// <summary>The other assets that it uses.</summary>
    public List<SharedAsset> Needs { get; } = [];
    public IReadOnlyCollection<Texture> Pictures { get; set; } = [];
    public long Weight { get; set; }

    /// <summary>Completes when the asset has been loaded or has failed. It never throws.</summary>
    public Task Reading { get; set; } = Task.CompletedTask;
    public object? Value { get; set; }
    public Exception? Error { get; set; }
}
