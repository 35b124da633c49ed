namespace VEM.Assets;

/// <summary>Shows one animated figure, which it loads by its path. If several loads overlap, the latest counts.</summary>
[FromTemplate]
public sealed class SkeletonUiView : Component
{
    SkeletonGraphic? renderComp;

    readonly LatestOrder order = new();
    IDisposableAsset<SkeletonData>? shown;

    public SkeletonGraphic? RenderComp => renderComp;

    AnimationState? State => renderComp?.State;
    Skeleton? Skeleton => renderComp?.Skeleton;

    public void SetRenderComp(SkeletonGraphic? graphic) => renderComp = graphic;

    /// <summary>Loads a figure and puts it in the place of the present one, which stays until then.</summary>
    /// <param name="isAdjust">Whether the portrait is placed as the character's record says.</param>
    /// <returns>True if a later load or the view's end has cancelled this one. Then nothing has changed.</returns>
    public async Task<bool> UpdateRender(string? path, bool isAdjust)
    {
        if (path is null)
            return false;
        if (IsDestroyed)
            return true;
        CancellationToken stop = order.Begin();
        IDisposableAsset<SkeletonData>? asset = await AssetWrapper<SkeletonData>.Load(path, stop);
        // Sets the position first, so that the new figure is never visible at the old one's position.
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

    /// <summary>Places the portrait by the character's id, which the path names.</summary>
    public async Task UpdateAdjust(string path)
    {
        if (Object.Parent is { } parent)
            await parent.GetOrAdd<SkeletonAdjust>().AdjustSetUp(CharacterIdIn(path), null, isAdv: false);
    }

    /// <summary>The first run of at least seven digits.</summary>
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

    /// <param name="random">Whether it starts at a given time or, when that is zero, at any moment.</param>
    /// <returns>The time at which it starts, or zero when none was chosen.</returns>
    public float SetAnimation(int trackIndex, string animationName, bool loop, bool random, float time)
    {
        if (State is not { } state || renderComp?.Data?.FindAnimation(animationName) is null)
            return 0;
        TrackEntry entry = state.SetAnimation(trackIndex, animationName, loop);
        if (!random)
            return 0;
        float start = time != 0 ? time : float.Lerp(entry.AnimationStart, entry.AnimationEnd, Random.Shared.NextSingle());
        entry.TrackTime = start;
        // Portraits are made for this: each track above the first sets the whole figure on by as many seconds as its number.
        state.Update(trackIndex);
        return start;
    }

    public void SetAnimationSpeed(float speed)
    {
        if (State is { } state)
            state.TimeScale = speed;
    }

    /// <summary>Where the first track's animation is between its start and its end.</summary>
    public float GetTime() => State?.Current(0)?.AnimationTime ?? 0;

    /// <summary>Sets the first track's animation to a moment, so that layers run in step.</summary>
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

    /// <returns>The bone when it hangs directly on the root.</returns>
    public SkeletonBone? FindBone(string boneName) => renderComp?.Data?.Root.Children.FirstOrDefault(bone => bone.Name == boneName);

    public float GetAssetScale() => renderComp?.Data?.Scale ?? 1;

    public void SetColor(SKColor color)
    {
        if (renderComp is not null)
            renderComp.Color = color;
    }

    public void Initialize() => renderComp?.Initialise(true);

    /// <summary>Hides the figure and gives it back; one that is on its way does not appear.</summary>
    public void Unload()
    {
        order.Cancel();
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
