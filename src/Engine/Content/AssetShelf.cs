namespace VEM.Engine;

/// <summary>
/// The assets in memory. All users of one share it; after the last has given it back it rests for a while, so that a list
/// that scrolls or a screen that opens again finds it at once.
/// </summary>
sealed class AssetShelf(OpenBundles bundles, long restingLimit)
{
    /// <summary>Reading a picture of this many bytes takes less than waiting for the next frame.</summary>
    const long SmallPicture = 4 * 256 * 256;

    readonly Dictionary<(AssetLocation, Type), SharedAsset> assets = [];
    readonly LinkedList<SharedAsset> resting = [];
    long restingWeight;

    public SharedAsset Take(AssetLocation location, Type type)
    {
        if (assets.TryGetValue((location, type), out SharedAsset? asset))
        {
            if (asset.Users++ == 0 && resting.Remove(asset))
                restingWeight -= asset.Weight;
            return asset;
        }
        AssetReader reader = AssetReaders.For(type, location.Key);
        assets[(location, type)] = asset = new SharedAsset(location, type, reader) { Users = 1 };
        asset.Reading = Read(asset);
        return asset;
    }

    public void GiveBack(SharedAsset asset)
    {
        if (--asset.Users == 0 && asset.Value is not null)
            Rest(asset);
    }

    /// <summary>Lets go of everything that nobody uses.</summary>
    public void Clear()
    {
        while (resting.First is { } oldest)
            Unload(oldest.Value);
    }

    async Task Read(SharedAsset asset)
    {
        AssetBundle bundle;
        try
        {
            bundle = await bundles.Open(asset.Location.Bundle!);
        }
        catch (Exception error)
        {
            Fail(asset, error);
            return;
        }
        try
        {
            var source = new AssetSource(bundle, asset.Location);
            bool isQuick = asset.Reader.OnGameThread || asset.Location is { Width: > 0, Weight: <= SmallPicture };
            asset.Value = isQuick ? asset.Reader.Read(source) : await Background.Run(() => asset.Reader.Read(source));
            asset.Weight = source.Weight;
        }
        catch (Exception error)
        {
            bundles.Close(asset.Location.Bundle!);
            Fail(asset, error);
            return;
        }
        if (asset.Users == 0)
            Rest(asset);
    }

    /// <summary>The next load of the asset tries again.</summary>
    void Fail(SharedAsset asset, Exception error)
    {
        asset.Error = error;
        assets.Remove((asset.Location, asset.Type));
    }

    void Rest(SharedAsset asset)
    {
        resting.AddLast(asset);
        restingWeight += asset.Weight;
        // The newest stays in any case: what shows it may go only at the end of this frame.
        while (restingWeight > restingLimit && resting.Count > 1)
            Unload(resting.First!.Value);
    }

    void Unload(SharedAsset asset)
    {
        resting.Remove(asset);
        restingWeight -= asset.Weight;
        assets.Remove((asset.Location, asset.Type));
        asset.Reader.Unload(asset.Value!);
        bundles.Close(asset.Location.Bundle!);
    }
}
