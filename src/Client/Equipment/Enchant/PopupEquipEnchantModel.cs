namespace VEM.Equipment;

public enum EnchantButton
{
    /// <summary>Draws new enchantments or, in the popups that show new ones, adopts them.</summary>
    Decision = 0,
    List = 1,
    Cancel = 2,
    Close = 3,
}

/// <summary>The base of the popups for enchantments. A popup stays open while the caller handles the button that was pressed.</summary>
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
