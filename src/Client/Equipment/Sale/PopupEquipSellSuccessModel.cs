namespace VEM.Equipment;

/// <summary>What the server has paid for a sale.</summary>
public sealed class PopupEquipSellSuccessModel(int getCurrency, int getCoin)
    : PopupModel(PopupLayer.First, [new(DialogButton.Close, Se.Cancel), new(DialogButton.Close, Se.Cancel)], autoHide: true)
{
    public int GetCurrency => getCurrency;
    public int GetCoin => getCoin;
}
