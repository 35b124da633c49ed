namespace VEM.Equipment;

public sealed class PopupEquipSellSuccessView : PopupViewBase
{
    [FromTemplate]
    RollingNumber CurrencyText = null!;

    [FromTemplate]
    RollingNumber CoinText = null!;

    public void Show(PopupEquipSellSuccessModel gained)
    {
        CurrencyText.RollTo(gained.GetCurrency);
        CoinText.RollTo(gained.GetCoin);
        // Most pieces bring only one of the two.
        CurrencyText.Object.SetActive(gained.GetCurrency > 0 || gained.GetCoin == 0);
        CoinText.Object.SetActive(gained.GetCoin > 0);
    }
}
