namespace VEM.Equipment;

/// <summary>What the server has paid for a sale.</summary>
public sealed class PopupEquipSellSuccessModel(int getCurrency, int getCoin)
    : PopupModel(PopupLayer.First, [DialogButton.Close, DialogButton.Close], [Se.Cancel, Se.Cancel], autoHide: true)
{
    public int GetCurrency => getCurrency;
    public int GetCoin => getCoin;
}
