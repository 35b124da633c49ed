namespace VEM.Shop;

/// <summary>The shop scene: its room and music, its top and lists, and the details of those who are on sale.</summary>
public sealed class ShopRootPresenter(ShopRootModel model, ShopRootView view) : RootPresenterBase<ShopRootModel, ShopRootView>(model, view)
{
    const string Music = "BGM_H006";

    protected override async Task Setup()
    {
        model.Enter(SceneController.CurrentPresenter?.PresenterElementsModel as ShopPresenterElementModel);
        await Task.WhenAll(ScreenMusic.Play(Music), BackGroundController.UpdateBackGround(BackGroundType.Shop));
        await Host(model.Type, view.roots);
    }

    protected internal override Task GotoCharaDetail(int unitId, HistoryModel back) =>
        ShowDetail(ShopPresenterType.CharaDetail, unitId, back);

    protected internal override Task GotoSisterDetailPage(int sisterUnitId, HistoryModel back) =>
        ShowDetail(ShopPresenterType.SisterDetail, sisterUnitId, back);

    async Task ShowDetail(ShopPresenterType detail, int unitId, HistoryModel back)
    {
        await Task.WhenAll(FadeOut(), HeaderController.Hide(), FooterController.Hide());
        model.ShowDetail(detail, unitId, back.PresenterElementsModel as ShopPresenterElementModel);
    }
}
