namespace VEM.Shop;

/// <summary>The buttons of the popups that confirm an exchange.</summary>
public enum ShopConfirmButtons
{
    Close = 0,
    Cancel = 1,
    Execute = 2,
    Law = 4,
}

/// <summary>An order that a popup shows for confirmation. The popup doesn't send it, and stays open until the caller closes it.</summary>
/// <param name="product">The ordered product. For several products it is the first one.</param>
public abstract class GetProductModel(ProductModel product)
    : PopupModel(PopupController.TopLayer, [.. PopupButtons.CrossNoYes, new((int)ShopConfirmButtons.Law, Se.Select)], autoHide: false)
{
    public ProductModel ProductModel => product;

    public int SelectCount { get; protected set; } = 1;

    /// <summary>Whether the product gives pieces that can't be exchanged for their character.</summary>
    public bool IsLimited => product.Main.Need is { IsLimited: true };

    /// <summary>Whether the order contains a character whom the player already has, so that she is converted into pieces.</summary>
    public virtual bool BecomesPieces => product.Details.Any(detail => detail.BecomesPieces);

    /// <summary>For each item that the order costs: the player's amount before and after the payment.</summary>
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

/// <summary>
/// The base of the popups that confirm an exchange. Shows what the player has before and after the payment, and enables the button if the
/// player can pay.
/// </summary>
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
