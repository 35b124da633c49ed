namespace VEM.Battle;

/// <summary>Which of the equipment that a battle drops the player wants sold at once.</summary>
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
