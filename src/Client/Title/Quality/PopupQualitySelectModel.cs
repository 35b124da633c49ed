namespace VEM.Title;

public sealed class PopupQualitySelectModel(PopupLayer layer, PopupButton[] buttons, bool autoHide) : PopupModel(layer, buttons, autoHide)
{
    /// <summary>As the settings know it: 0 is the light one.</summary>
    int qualityConfigValue = 1;

    public void SetData(int value) => qualityConfigValue = value;

    /// <summary>Keeps the choice, and that there is no need to ask again.</summary>
    public void UpdateSaveData()
    {
        PopupConfigUtility.SetConfigValue(SaveManager.Key.Config_Quality, qualityConfigValue);
        SaveManager save = GameManager.Instance.SaveManager;
        save.SetValue(SaveManager.Key.IsShowQualitySelect, 1);
        save.Save();
    }
}
