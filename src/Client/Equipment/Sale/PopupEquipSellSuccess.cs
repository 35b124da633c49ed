namespace VEM.Equipment;

/// <summary>The coins and the paw coins that the player has received for a sale.</summary>
public sealed class PopupEquipSellSuccessModel(int getCurrency, int getCoin)
    : PopupModel(PopupLayer.First, [new(DialogButton.Close, Se.Cancel), new(DialogButton.Close, Se.Cancel)], autoHide: true)
{
    public int GetCurrency => getCurrency;
    public int GetCoin => getCoin;
}

[FromTemplate]
public sealed class PopupEquipSellSuccessView : PopupViewBase
{
    RollingNumber CurrencyText = null!;
    RollingNumber CoinText = null!;

    public void Show(PopupEquipSellSuccessModel gained)
    {
        CurrencyText.RollTo(gained.GetCurrency);
        CoinText.RollTo(gained.GetCoin);
        // Most pieces bring only coins or only paw coins, so hide the other one.
        CurrencyText.Object.SetActive(gained.GetCurrency > 0 || gained.GetCoin == 0);
        CoinText.Object.SetActive(gained.GetCoin > 0);
    }
}

/// <summary>Shows the coins and the paw coins from a sale, counting up.</summary>
public sealed class PopupEquipSellSuccessPresenter()
    : PopupPresenterBase<PopupEquipSellSuccessModel, PopupEquipSellSuccessView>(
        "Assets/Prefabs/Popup/Equip/PopupEquipSellSuccessView.prefab"
    )
{
    protected override Task Setup(PopupEquipSellSuccessModel model, PopupEquipSellSuccessView view)
    {
        view.Show(model);
        PlaySe(Se.Received);
        return Task.CompletedTask;
    }
}
