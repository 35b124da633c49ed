/*
 * Rolls both numbers to the amounts of the sale, and hides the coins if there are none.
 */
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
        CoinText.Object.SetActive(gained.GetCoin > 0);
        // Only X is replaced, so the height stays.
        if (gained.GetCoin == 0)
            CurrencyText.Place.AnchoredPosition = CurrencyText.Place.AnchoredPosition with { X = 0 };
    }
}
