namespace VEM.Shop;

/// <summary>What the popups share that confirm an exchange: the prices before and after, and a button that works when they are met.</summary>
public abstract class GetProductView : ScrollingPopupView
{
    [FromTemplate]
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
