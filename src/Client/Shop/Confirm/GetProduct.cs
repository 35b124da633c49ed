namespace VEM.Shop;

/// <summary>What the popups answer that confirm an exchange.</summary>
public enum ShopConfirmButtons
{
    Close = 0,
    Cancel = 1,
    Execute = 2,
    Law = 4,
}

/// <summary>An order that a popup shows before it is sent. The popup sends nothing, and stays until its opener closes it.</summary>
/// <param name="product">The one about which further questions are asked.</param>
public abstract class GetProductModel(ProductModel product)
    : PopupModel(PopupController.TopLayer, [.. PopupButtons.CrossNoYes, new((int)ShopConfirmButtons.Law, Se.Select)], autoHide: false)
{
    public ProductModel ProductModel => product;

    public int SelectCount { get; protected set; } = 1;

    /// <summary>It gives pieces that will not bring their character.</summary>
    public bool IsLimited => product.Main.Need is { IsLimited: true };

    /// <summary>It gives a character whom the player has already.</summary>
    public virtual bool BecomesPieces => product.Details.Any(detail => detail.BecomesPieces);

    /// <summary>What it does to all that it is paid with.</summary>
    public virtual IReadOnlyList<Balance> Balances => product.Purse.After(product.CostCount * SelectCount);

    public virtual bool CanExecute => Balances.All(balance => balance.After >= 0);

    public virtual GetProductRequestEntity Request(int shopId) =>
        new()
        {
            shop_id = shopId,
            product_id = product.GetIdValue(),
            select_count = SelectCount,
        };
}

/// <summary>What the popups share that confirm an exchange: the prices before and after, and a button that works when they are met.</summary>
[FromTemplate]
public abstract class GetProductView : ScrollingPopupView
{
    Cost[] costModels = [];

    protected void ShowPayment(GetProductModel order)
    {
        IReadOnlyList<Balance> balances = order.Balances;
        foreach (var (place, row) in costModels.Index())
        {
            row.Object.SetActive(place < balances.Count);
            if (place < balances.Count)
                row.Show(balances[place]);
        }
        btns[(int)ShopConfirmButtons.Execute].UpdateInteractable(order.CanExecute);
    }
}
