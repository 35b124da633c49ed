namespace VEM.Assets;

/// <summary>Shows an animated figure, which is loaded by its path. If several loads overlap, the latest wins.</summary>
[FromTemplate]
public sealed class SkeletonUiView : Component
{
    SkeletonGraphic? renderComp;

    readonly LatestOperation operation = new();
    IDisposableAsset<SkeletonData>? shown;

    public SkeletonGraphic? RenderComp => renderComp;

    AnimationState? State => renderComp?.State;
    Skeleton? Skeleton => renderComp?.Skeleton;

    public void SetRenderComp(SkeletonGraphic? graphic) => renderComp = graphic;

    /// <summary>Loads a figure. The current figure stays until the new one replaces it.</summary>
    /// <param name="isAdjust">Whether to move and scale the portrait as the table of adjustments says.</param>
    /// <returns>True if this load was cancelled, because there was a later one or the view has ended.</returns>
    public async Task<bool> UpdateRender(string? path, bool isAdjust)
    {
        if (path is null)
            return false;
        if (IsDestroyed)
            return true;
        CancellationToken stop = operation.Begin();
        IDisposableAsset<SkeletonData>? asset = await AssetWrapper<SkeletonData>.Load(path, stop);
        // Set the position first, so that the new figure is never visible at the old one's position.
        if (isAdjust && !stop.IsCancellationRequested)
            await UpdateAdjust(path);
        if (stop.IsCancellationRequested)
        {
            asset?.Dispose();
            return true;
        }
        if (asset is not null && renderComp is not null)
            Show(asset, renderComp);
        return false;
    }

    void Show(IDisposableAsset<SkeletonData> asset, SkeletonGraphic graphic)
    {
        graphic.Data = asset.Value;
        graphic.Object.SetActive(true);
        shown?.Dispose();
        shown = asset;
    }

    /// <summary>Adjusts the portrait for the character whose id is in the path.</summary>
    public async Task UpdateAdjust(string path)
    {
        if (Object.Parent is { } parent)
            await parent.GetOrAdd<SkeletonAdjust>().AdjustSetUp(CharacterIdIn(path), null, isAdv: false);
    }

    /// <summary>Returns the character's id from a path: the first run of at least seven digits.</summary>
    internal static string? CharacterIdIn(string path)
    {
        for (int start = 0, i = 0; i <= path.Length; i++)
        {
            if (i < path.Length && char.IsAsciiDigit(path[i]))
                continue;
            if (i - start >= 7)
                return path[start..i];
            start = i + 1;
        }
        return null;
    }

    /// <param name="random">
    /// Whether to start at <paramref name="time"/>, or at a random time if that is 0. Otherwise the animation starts at its beginning.
    /// </param>
    /// <returns>The time at which the animation starts; 0 if it is missing or starts at its beginning.</returns>
    public float SetAnimation(int trackIndex, string animationName, bool loop, bool random, float time)
    {
        if (State is not { } state || renderComp?.Data?.FindAnimation(animationName) is null)
            return 0;
        TrackEntry entry = state.SetAnimation(trackIndex, animationName, loop);
        if (!random)
            return 0;
        float start = time != 0 ? time : float.Lerp(entry.AnimationStart, entry.AnimationEnd, Chance.Random.NextSingle());
        entry.TrackTime = start;
        // Advance the whole figure by as many seconds as the number of the track. The animations of portraits are made for this.
        state.Update(trackIndex);
        return start;
    }

    public void SetAnimationSpeed(float speed)
    {
        if (State is { } state)
            state.TimeScale = speed;
    }

    /// <summary>Returns the current time of the first track's animation.</summary>
    public float GetTime() => State?.Current(0)?.AnimationTime ?? 0;

    /// <summary>Sets the time of the first track's animation, so that all layers of a portrait run in step.</summary>
    public void SetTime(float time)
    {
        if (State?.Current(0) is { } entry)
            entry.TrackTime = time;
    }

    public void SetSlotsToSetupPose() => Skeleton?.SetSlotsToSetupPose();

    public void SetSkin(string? name) => Skeleton?.SetSkin(name);

    public void SetSkin(SkeletonSkin? skin)
    {
        if (skin is not null && Skeleton is { } skeleton)
            skeleton.Skin = skin;
    }

    public SkeletonSkin? GetSkin(string? name) => renderComp?.Data?.FindSkin(name);

    /// <returns>The bone if it is a direct child of the root, or null.</returns>
    public SkeletonBone? FindBone(string boneName) => renderComp?.Data?.Root.Children.FirstOrDefault(bone => bone.Name == boneName);

    public float GetAssetScale() => renderComp?.Data?.Scale ?? 1;

    public void SetColor(SKColor color)
    {
        if (renderComp is not null)
            renderComp.Color = color;
    }

    public void Initialize() => renderComp?.Initialise(true);

    /// <summary>Hides and releases the figure, and cancels a load that is still running.</summary>
    public void Unload()
    {
        operation.Cancel();
        if (shown is null)
            return;
        if (renderComp is { IsDestroyed: false })
        {
            renderComp.Object.SetActive(false);
            renderComp.Data = null;
        }
        shown.Dispose();
        shown = null;
    }

    public override void Dispose()
    {
        Unload();
        renderComp = null;
    }
}
