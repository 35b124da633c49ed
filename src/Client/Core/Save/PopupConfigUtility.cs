namespace VEM.Core;

/// <summary>Reads and writes the player's settings, with a default for each.</summary>
public static class PopupConfigUtility
{
    public static int GetDefaultValue(SaveManager.Key key) => Setting.Find(key)?.Default ?? 0;

    public static int[] GetDefaultIntArray(SaveManager.Key key) =>
        key is SaveManager.Key.Config_EquipAutoSell_Type or SaveManager.Key.Config_EquipAutoSell_Rarity ? [0, 0] : [];

    public static int GetConfigValue(SaveManager.Key key) => GameUtility.GetSaveManager()?.GetValue(key, GetDefaultValue(key)) ?? 0;

    /// <returns>The percentage as a fraction: 1 for 100%.</returns>
    public static float GetConfigNomalizeValue(SaveManager.Key key) => GetConfigValue(key) / 100f;

    /// <summary>Changes a setting. It is only written to the disk by <see cref="SaveManager.Save"/>.</summary>
    public static void SetConfigValue(SaveManager.Key key, int value) => GameUtility.GetSaveManager()?.SetValue(key, value);

    public static int[] GetConfigArrayValue(SaveManager.Key key) =>
        GameUtility.GetSaveManager()?.GetArray(key, GetDefaultIntArray(key)) ?? [];

    public static void SetConfigArrayValue(SaveManager.Key key, int[] array) => GameUtility.GetSaveManager()?.SetArray(key, array);

    /// <returns>The positions of the flags that are set, counted from 1, as the server expects them.</returns>
    public static List<int> GetConfigConversionArrayValue(SaveManager.Key key) =>
        [.. GetConfigArrayValue(key).Select((flag, i) => flag == 1 ? i + 1 : 0).Where(place => place > 0)];
}
