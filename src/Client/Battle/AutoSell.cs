namespace VEM.Battle;

/// <summary>The kinds of dropped equipment that the player wants to sell automatically.</summary>
public static class AutoSell
{
    public static BattleStartEquipAutoSell FromSettings() =>
        new()
        {
            equip_auto_sell_flg = PopupConfigUtility.GetConfigValue(SaveManager.Key.Config_EquipAutoSell),
            rarity_list = [.. PopupConfigUtility.GetConfigConversionArrayValue(SaveManager.Key.Config_EquipAutoSell_Rarity)],
            equip_part_list = [.. PopupConfigUtility.GetConfigConversionArrayValue(SaveManager.Key.Config_EquipAutoSell_Type)],
        };
}
