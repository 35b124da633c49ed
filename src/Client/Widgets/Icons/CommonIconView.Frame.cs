namespace VEM.Widgets;

// The frame that a player has chosen for the icon of the favourite character.
partial class CommonIconView
{
    [FromTemplate(Optional = true)]
    SpriteView? iconFrameView;

    [FromTemplate(Optional = true)]
    SkeletonGraphic? iconFrameSkeletonView;

    public async Task UpdateIconFrameView(IconFrameModel? _iconFrameModel)
    {
        if (_iconFrameModel is null or { IsUnset: true } || _iconFrameModel.IllustId.Length == 0)
        {
            iconFrameView?.Object.SetActive(false);
            iconFrameSkeletonView?.Object.SetActive(false);
            return;
        }
        if (_iconFrameModel.IsSkeleton)
            await AssetManager.Instance.LoadDataAsset(_iconFrameModel.GetIconPath(), SetUpFrame);
        else if (iconFrameView is not null)
            await iconFrameView.UpdateRender(_iconFrameModel.GetIconPath(), false);
        if (disposed)
            return;
        iconFrameView?.Object.SetActive(!_iconFrameModel.IsSkeleton);
        iconFrameSkeletonView?.Object.SetActive(_iconFrameModel.IsSkeleton);
    }

    void SetUpFrame(object? asset)
    {
        if (asset is null)
            VEMDebug.LogError("アセットは存在しないデータです。");
        else if (iconFrameSkeletonView is not null && !disposed)
            SkeletonIconFrameSetup(iconFrameSkeletonView, asset as SkeletonData);
    }

    static void SkeletonIconFrameSetup(SkeletonGraphic view, SkeletonData? data)
    {
        view.TimeScale = 1;
        view.StartingAnimation = "wait";
        view.Data = data;
    }
}
