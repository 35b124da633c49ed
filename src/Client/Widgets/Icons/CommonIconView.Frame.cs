/*
 * Replaces the rarity's frame with a chosen one, which is either a picture or an animated
 * skeleton. UpdateIconFrameView waits for the matching loader and only then switches the frames,
 * so the rarity's frame is hidden only once there is something to show instead.
 */
namespace VEM.Widgets;

// The frame that a player has chosen for the icon of their favourite character.
partial class CommonIconView
{
    /// <summary>
    /// The frame of the latest call, by which a call that is still loading notices that it is
    /// outdated.
    /// </summary>
    IconFrameModel? wantedFrame;

    [FromTemplate(Optional = true)]
    SpriteView? iconFrameView;

    [FromTemplate(Optional = true)]
    SkeletonGraphic? iconFrameSkeletonView;

    /// <summary>Shows a chosen frame instead of the rarity's frame. If it can't be loaded, the rarity's frame stays.</summary>
    public async Task UpdateIconFrameView(IconFrameModel? _iconFrameModel)
    {
        wantedFrame = _iconFrameModel;
        // Null, an unset frame and an empty IllustId all become null here, so neither loader runs
        // and the rarity's frame returns.
        IconFrameModel? frame = _iconFrameModel is { IsUnset: false, IllustId.Length: > 0 } ? _iconFrameModel : null;
        SkeletonData? skeleton = frame is { IsSkeleton: true } ? await LoadSkeletonFrame(frame.GetIconPath()) : null;
        bool isPicture = frame is { IsSkeleton: false } && await LoadPictureFrame(frame.GetIconPath());
        // The icon may have been destroyed or given another frame during the loading; then the
        // newer call decides what is visible.
        if (IsDestroyed || wantedFrame != _iconFrameModel)
            return;
        icon.UpdateFrameActive(!isPicture && skeleton is null);
        if (!isPicture)
            iconFrameView?.UpdateToBlank();
        SkeletonIconFrameSetup(skeleton);
    }

    async Task<bool> LoadPictureFrame(string path)
    {
        if (iconFrameView is null)
            return false;
        await iconFrameView.UpdateRender(path);
        return iconFrameView.GetSprite() is not null;
    }

    async Task<SkeletonData?> LoadSkeletonFrame(string path)
    {
        SkeletonData? data = await AssetWrapper<SkeletonData>.Hold(path, Gone);
        if (data is null)
            VEMDebug.LogError("アセットは存在しないデータです。");
        // Without a view the loaded data counts as missing, otherwise the rarity's frame would be
        // hidden with nothing in its place.
        return iconFrameSkeletonView is null ? null : data;
    }

    void SkeletonIconFrameSetup(SkeletonData? data)
    {
        if (iconFrameSkeletonView is null)
            return;
        iconFrameSkeletonView.Object.SetActive(data is not null);
        if (data is null)
            return;
        iconFrameSkeletonView.TimeScale = 1;
        iconFrameSkeletonView.StartingAnimation = "wait";
        iconFrameSkeletonView.Data = data;
    }
}
