namespace VEM.Equipment;

public enum EnchantButton
{
    /// <summary>Starts a draw in the popup for changes, and adopts a draw in the popups that show one.</summary>
    Decision = 0,
    List = 1,
    Cancel = 2,
    Close = 3,
}

/// <summary>The base of the popups for enchantments. They stay open while their answers are handled.</summary>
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
