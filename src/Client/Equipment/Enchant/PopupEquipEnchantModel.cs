namespace VEM.Equipment;

public enum EnchantButton
{
    /// <summary>Draws in the change popup, and adopts in those that show a draw.</summary>
    Decision = 0,
    List = 1,
    Cancel = 2,
    Close = 3,
}

/// <summary>A popup of the enchant lottery, which stays open while its answers are acted on.</summary>
public abstract class PopupEquipEnchantModel(EquipEnchantDataModel data)
    : PopupModel(
        PopupLayer.First,
        [(int)EnchantButton.Close, (int)EnchantButton.Cancel, (int)EnchantButton.Decision, (int)EnchantButton.List],
        [Se.Cancel, Se.Cancel, Se.Decide, Se.Decide],
        autoHide: false
    )
{
    public EquipEnchantDataModel Data => data;
    public abstract EnchantTarget Target { get; }
}
