namespace VEM.Shop;

public sealed class ShopRootScope : ScreenScope<ShopRootModel, ShopRootView, ShopRootPresenter>;

/// <summary>The shop's sub-screens.</summary>
public enum ShopPresenterType
{
    Top = 0,
    List = 1,
    CharaDetail = 2,
    SisterDetail = 3,
}

/// <summary>The data that the shop's sub-screens share.</summary>
public sealed class ShopRootModel : ModelBase, IPreviewHost
{
    public ReactiveProperty<ShopPresenterType> Type { get; } = new(ShopPresenterType.Top);

    /// <summary>The tab and the product with which the list opens.</summary>
    public ShopPresenterElementModel Place { get; private set; } = new(ShopType.Exchange);

    public DetailPreview Preview { get; private set; } = new(PreviewSource.Shop);

    /// <summary>Opens a list or, if none is given, the shop's main screen.</summary>
    public void Enter(ShopPresenterElementModel? place)
    {
        if (place is null or { ShopType: ShopType.None })
        {
            Type.Value = ShopPresenterType.Top;
            return;
        }
        Place = place;
        Type.Value = ShopPresenterType.List;
    }

    public void ShowDetail(ShopPresenterType detail, int unitId, ShopPresenterElementModel? back)
    {
        // Set this before the details open: if they can't open, the player must return to the same place.
        Place = back ?? Place;
        Preview = new DetailPreview(PreviewSource.Shop, unitId, Back: () => Enter(back));
        Type.Value = detail;
    }
}

public sealed class ShopRootView : HostView;

/// <summary>The shop scene. It has a main screen, two lists of products, and the details of the characters and sisters on sale.</summary>
[SubScreen<RewardCharaDetailPresenter>(ShopPresenterType.CharaDetail, CharaDetailView.Template)]
[SubScreen<RewardSisterDetailPresenter>(ShopPresenterType.SisterDetail, SisterDetailView.Template)]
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
