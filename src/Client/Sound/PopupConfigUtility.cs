/*
 * Answers with constants, not saved values: 1 for Config_Quality, otherwise 0.
 */
namespace VEM.Sound;

public static class PopupConfigUtility
{
    public static int GetConfigValue(SaveManager.Key key) => key == SaveManager.Key.Config_Quality ? 1 : 0;
}
