namespace VEM.Engine;

/// <summary>
/// The assets in memory. All users of an asset share it. After the last one has released it, it is kept for a while, so that a scrolling
/// list or a reopened screen doesn't have to load it again.
/// </summary>
sealed class AssetCache(Catalogue catalogue, ContentSettings settings)
{
    /// <summary>Up to this many bytes, reading a picture takes less time than waiting for the next frame.</summary>
    const long SmallPicture = 4 * 128 * 128;

    /// <summary>The size of unused assets that may stay, even if the pictures in use fill the memory for pictures.</summary>
    const long LeastResting = 4 << 20;

    /// <summary>An estimate, because a skeleton's pictures are known only after it has been read.</summary>
    const long UsualFigure = 12 << 20;

    /// <summary>While a picture is read it takes twice its memory, and the game's frames need processors too.</summary>
    const int ReadAtOnce = 5;

    /// <summary>
    /// How many frames a load waits at most for the upload of its pictures. A single picture is usually shown immediately, and that frame
    /// would otherwise have to wait for it.
    /// </summary>
    const int FramesToArrive = 6;

    readonly SemaphoreSlim turns = new(ReadAtOnce);
    readonly OpenBundles bundles = new(catalogue);
    readonly Dictionary<(AssetLocation, Type), SharedAsset> assets = [];
    readonly LinkedList<SharedAsset> resting = [];
    long restingWeight;

    /// <summary>The memory of the assets that are being read.</summary>
    long coming;

    /// <summary>The asset if it is in memory; otherwise null.</summary>
    public object? Find(AssetLocation location, Type type) => assets.GetValueOrDefault((location, type))?.Value;

    public SharedAsset Take(AssetLocation location, Type type)
    {
        AssetReader reader = AssetReaders.For(type, location.Key);
        if (assets.TryGetValue((location, reader.Type), out SharedAsset? asset))
        {
            if (asset.Users++ == 0 && resting.Remove(asset))
            {
                restingWeight -= asset.Weight;
                asset.Reading = Return(asset);
            }
            return asset;
        }
        assets[(location, reader.Type)] = asset = new SharedAsset(location, reader) { Users = 1 };
        asset.Reading = Read(asset);
        return asset;
    }

    public void GiveBack(SharedAsset asset)
    {
        if (--asset.Users == 0 && asset.Value is not null)
            Rest(asset);
    }

    /// <summary>Frees all assets that are not in use.</summary>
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
            await TakeNeeds(asset, source);
            bool isQuick = asset.Reader.OnGameThread || asset.Location is { Width: > 0, Weight: <= SmallPicture };
            object value = isQuick ? asset.Reader.Read(source) : await ReadBeside(asset.Reader, source);
            source.Finish();
            asset.Pictures = source.Pictures;
            await Arrive(asset.Pictures);
            asset.Value = value;
            asset.Weight = source.Weight + asset.Needs.Sum(need => need.Weight);
        }
        catch (Exception error)
        {
            Leave(asset);
            Fail(asset, error);
            return;
        }
        if (asset.Users == 0)
            Rest(asset);
        else
            MakeRoom();
    }

    static async Task Arrive(IReadOnlyCollection<Texture> pictures)
    {
        for (int frames = 0; frames < FramesToArrive && pictures.Any(picture => picture.IsAboutToArrive); frames++)
            await Clock.NextFrame();
    }

    /// <summary>While the asset was unused, its pictures may have freed their pixels. This reads them again.</summary>
    static Task Return(SharedAsset asset)
    {
        Texture[] pictures = [.. asset.Pictures, .. asset.Needs.SelectMany(need => need.Pictures)];
        Array.ForEach(pictures, picture => picture.UploadAhead());
        return Arrive(pictures);
    }

    /// <summary>Frees memory before reading, so that old and new assets are not in memory at the same time.</summary>
    async Task<object> ReadBeside(AssetReader reader, AssetSource source)
    {
        long weight = reader.Type == typeof(SkeletonData) && source.Needed.Count == 0 ? UsualFigure : source.Weight;
        coming += weight;
        try
        {
            MakeRoom();
            return settings.MustPlayerWait()
                ? await BackgroundWork.Run(() => ReadInTurn(reader, source))
                : await BackgroundWork.RunAtLowPriority(() => reader.Read(source));
        }
        finally
        {
            coming -= weight;
        }
    }

    async Task<object> ReadInTurn(AssetReader reader, AssetSource source)
    {
        await turns.WaitAsync();
        try
        {
            return reader.Read(source);
        }
        finally
        {
            turns.Release();
        }
    }

    async Task TakeNeeds(SharedAsset asset, AssetSource source)
    {
        foreach (string key in asset.Reader.Needs(source))
        {
            if (catalogue.Find(key) is { } location)
                asset.Needs.Add(Take(location, typeof(object)));
        }
        foreach (SharedAsset need in asset.Needs)
            await need.Reading;
        if (asset.Needs.Find(need => need.Error is not null) is { Error: { } error })
            throw new InvalidDataException($"{asset.Location} lacks what it needs.", error);
        foreach (SharedAsset need in asset.Needs)
            source.Needed[need.Location.Key] = need.Value!;
    }

    /// <summary>Releases the assets that this one needs.</summary>
    void Leave(SharedAsset asset)
    {
        foreach (SharedAsset need in asset.Needs)
            GiveBack(need);
        bundles.Close(asset.Location.Bundle!);
    }

    /// <summary>Removes a failed asset, so that the next load tries again.</summary>
    void Fail(SharedAsset asset, Exception error)
    {
        asset.Error = error;
        assets.Remove((asset.Location, asset.Reader.Type));
    }

    void Rest(SharedAsset asset)
    {
        resting.AddLast(asset);
        restingWeight += asset.Weight;
        MakeRoom();
    }

    void MakeRoom()
    {
        // Never the newest: the objects that show it may still exist until the end of this frame.
        while (resting.Count > 1 && restingWeight > (IsMemoryFull ? Math.Min(LeastResting, settings.RestingBytes) : settings.RestingBytes))
            Unload(resting.First!.Value);
    }

    bool IsMemoryFull => GameLoop.Here?.Textures?.Room < coming;

    void Unload(SharedAsset asset)
    {
        resting.Remove(asset);
        restingWeight -= asset.Weight;
        assets.Remove((asset.Location, asset.Reader.Type));
        asset.Reader.Unload(asset.Value!);
        Leave(asset);
    }
}
