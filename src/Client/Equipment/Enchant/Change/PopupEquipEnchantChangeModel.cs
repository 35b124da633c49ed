/*
 * Collects the choices made in the popup and builds a fresh EnchantTarget from them on each read,
 * so a view or caller sees the latest tab, row and switch.
 */
namespace VEM.Equipment;

public enum PopupEquipEnchantChangeTabType
{
    AllChange = 0,
    Change = 1,
}

/// <summary>The player's choice of what the next draw is for.</summary>
public sealed class PopupEquipEnchantChangeModel(EquipEnchantDataModel data, EnchantTarget kind) : PopupEquipEnchantModel(data)
{
    public TabModel TabModel { get; } = TabModel.Of(["すべて変更", "選んで変更"], (int)PopupEquipEnchantChangeTabType.AllChange);
    public int SelectIndex { get; set; }
    public bool IsValueOnly { get; set; }

    /// <summary>
    /// With SelectIndex 2, the Change tab gives a target for row 2 alone, while AllChange gives
    /// null and leaves the stored 2 in place.
    /// </summary>
    public override EnchantTarget Target =>
        kind with
        {
            SelectIndex = TabModel.GetSelectedTabValue() == (int)PopupEquipEnchantChangeTabType.Change ? SelectIndex : null,
            IsValueOnly = IsValueOnly,
        };

    public override void Dispose()
    {
        TabModel.Dispose();
        base.Dispose();
    }
}
