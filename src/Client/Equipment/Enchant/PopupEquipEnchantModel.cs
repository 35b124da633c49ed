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
        [
            new((int)EnchantButton.Close, Se.Cancel),
            new((int)EnchantButton.Cancel, Se.Cancel),
            new((int)EnchantButton.Decision, Se.Decide),
            new((int)EnchantButton.List, Se.Decide),
        ],
        autoHide: false
    )
{
    public EquipEnchantDataModel Data => data;
    public abstract EnchantTarget Target { get; }
}
