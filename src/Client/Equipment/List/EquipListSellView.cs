namespace VEM.Equipment;

/// <summary>
/// All of the player's equipment, from which some can be selected for sale, and the coins and paw coins that the player would receive.
/// </summary>
[FromTemplate]
public sealed class EquipListSellView : Component
{
    VEMTextLabel sellCount = null!;
    RollingNumber GetCurrencyCount = null!;
    RollingNumber GetCoinCount = null!;
    ButtonWrapper AutoButton = null!;
    ButtonWrapper ResetButton = null!;
    ButtonWrapper SellButton = null!;
    ButtonWrapper CoinExchangeButton = null!;

    [FromTemplate]
    public ListView List { get; private set; } = null!;

    public Observable<Unit> OnClickAuto => AutoButton.OnClick;
    public Observable<Unit> OnClickReset => ResetButton.OnClick;
    public Observable<Unit> OnClickSell => SellButton.OnClick;
    public Observable<Unit> OnClickExchange => CoinExchangeButton.OnClick;

    public void Initialize()
    {
        foreach (ButtonWrapper button in new[] { AutoButton, ResetButton, SellButton, CoinExchangeButton })
            button.Initialize();
    }

    /// <summary>Sets the totals to 0 immediately. Otherwise they would count down from those of the previous sale.</summary>
    public void ClearTotals()
    {
        GetCurrencyCount.Set(0);
        GetCoinCount.Set(0);
    }

    /// <param name="hasPieces">Whether there are any pieces to select.</param>
    public void Show(EquipListModel sale, int limit, bool hasPieces)
    {
        sellCount.SetText($"{sale.SellEquipList.Count}/{limit}");
        GetCurrencyCount.RollTo(sale.TotalGetCurrency);
        GetCoinCount.RollTo(sale.TotalGetCoin);
        AutoButton.UpdateInteractable(hasPieces);
        ResetButton.UpdateInteractable(sale.SellEquipList.Count > 0);
        SellButton.UpdateInteractable(sale.SellEquipList.Count > 0);
    }
}
