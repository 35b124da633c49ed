using VEM.Server;

namespace VEM.Tests;

/// <summary>A test in the shop. The player has already read its guide.</summary>
public abstract class ShopTestBase : ItemsTestBase
{
    protected const int Medals = 2001;
    protected const int Fair = 3001;
    protected const int Medal = 19002;

    protected ShopTestBase() => GameManager.Instance.SetSubTutorialFlgs(SubTutorialSceneType.Shop, true);

    protected Product ProductOf(int shop, int product) =>
        play.Arrange(call => call.FindShop(shop)!.Products.Single(each => each.Id == product));

    protected int Requests => calls.Count(call => call == ApiName.ShopGetProduct);

    protected static int Popups => PopupController.GetPopupLength();

    protected void Open(int shop, int product = -1, int item = -1, Presenter? from = null)
    {
        play.GoTo(
            Presenter.Shop,
            new ShopPresenterElementModel(shop < Medals ? ShopType.Purchase : ShopType.Exchange, shop, product, item),
            from
        );
        play.Settle();
    }

    /// <summary>Marks the day's offers as over, so that none opens after an exchange.</summary>
    protected void WithoutOffers() => play.Arrange(call => call.Player.Get<OfferBook>().Beginnings.Add(call.Today));

    protected void TapRow(string list, int place)
    {
        string name = $"{list} {Guid.NewGuid()}";
        play.Find(list)!.Get<ListView>()!.GetItemViews().ElementAt(place).Object.Name = name;
        Tap(name);
    }

    /// <summary>The names on the visible cards.</summary>
    protected string[] Shown =>
        [
            .. play.Find("productList")!
                .Get<ListView>()!
                .GetItemViews()
                .Where(card => card.Object.IsActive)
                .Select(card => card.Object.GetInChildren<VEMTextLabel>()!.Text),
        ];
}
