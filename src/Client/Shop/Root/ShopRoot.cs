namespace VEM.Shop;

/// <summary>The shop's sub-screens.</summary>
public enum ShopPresenterType
{
    Top = 0,
    List = 1,
    CharaDetail = 2,
    SisterDetail = 3,
}

/// <summary>What the shop's sub-screens tell each other.</summary>
public sealed class ShopRootModel : IModel, IPreviewHost, IDisposable
{
    public ReactiveProperty<ShopPresenterType> Type { get; } = new(ShopPresenterType.Top);

    /// <summary>What the list opens with.</summary>
    public ShopPresenterElementModel Place { get; private set; } = new(ShopType.Exchange);

    public DetailPreview Preview { get; private set; } = new(PreviewSource.Shop);

    /// <summary>Shows a list; the top where none is named.</summary>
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
        // Also a detail that fails to open leads back there.
        Place = back ?? Place;
        Preview = new DetailPreview(PreviewSource.Shop, unitId, Back: () => Enter(back));
        Type.Value = detail;
    }

    public void Dispose() => Type.Dispose();
}
