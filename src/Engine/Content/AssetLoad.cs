namespace VEM.Engine;

/// <summary>One use of an asset. The asset stays in memory until all of them have been released.</summary>
public sealed class AssetLoad<T> : ContentOperation
    where T : class
{
    readonly SharedAsset? asset;
    readonly AssetCache? assetCache;

    internal AssetLoad(AssetCache assetCache, AssetLocation location)
    {
        this.assetCache = assetCache;
        asset = assetCache.Take(location, typeof(T));
    }

    /// <summary>Creates a load that has already failed.</summary>
    internal AssetLoad(Exception error) => Error = error;

    public T? Value => IsValid ? (T?)asset?.Value : null;

    public override Task Completion => asset?.Reading ?? Task.CompletedTask;

    public override Exception? Error => asset?.Error ?? field;

    private protected override void OnRelease()
    {
        if (asset is not null)
            assetCache!.GiveBack(asset);
    }
}
