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
    }
}
