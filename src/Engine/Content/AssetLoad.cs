namespace VEM.Engine;

/// <summary>One use of an asset. The asset lives until every use of it has been released.</summary>
public sealed class AssetLoad<T> : ContentOperation
    where T : class
{
    readonly SharedAsset? asset;
    readonly AssetShelf? shelf;

    internal AssetLoad(AssetShelf shelf, AssetLocation location)
    {
        this.shelf = shelf;
        asset = shelf.Take(location, typeof(T));
    }

    /// <summary>A load that has failed from the start.</summary>
    internal AssetLoad(Exception error) => Error = error;

    public T? Value => IsValid ? (T?)asset?.Value : null;

    public override Task Completion => asset?.Reading ?? Task.CompletedTask;

    public override Exception? Error => asset?.Error ?? field;

    private protected override void OnRelease()
    {
        if (asset is not null)
            shelf!.GiveBack(asset);
    }
}
