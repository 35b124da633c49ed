namespace VEM.Items;

/// <summary>The warehouse scene: its room, the home's music, and its one sub-screen.</summary>
public sealed class WarehouseRootPresenter(WarehouseRootModel model, WarehouseRootView view)
    : RootPresenterBase<WarehouseRootModel, WarehouseRootView>(model, view)
{
    const string Room = "Assets/AssetBundles/Sprites/Bg/OutGame/HighQuality/bg_warehouse.png";

    protected override async Task Setup()
    {
        BackGroundController.SetBackGroundType(BackGroundType.Preparation);
        await Task.WhenAll(PlayHomeMusic(), BackGroundController.UpdateBackGround_FullPath(Room));
        await Host(model.Type, view.roots);
    }

    static async Task PlayHomeMusic()
    {
        SoundManager sound = SoundManager.Instance;
        if (FooterController.GetCurrentBgmId() == sound.HomeBgmId)
            return;
        await sound.PlayHomeBgm();
        FooterController.SetCurrentBgmId(sound.HomeBgmId);
    }
}
