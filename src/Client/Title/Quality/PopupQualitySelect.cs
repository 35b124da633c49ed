namespace VEM.Title;

public sealed class PopupQualitySelectModel(PopupLayer layer, PopupButton[] buttons, bool autoHide) : PopupModel(layer, buttons, autoHide)
{
    public override bool IsShownOnce => true;

    /// <summary>The value for the quality setting; 0 is the low quality.</summary>
    int qualityConfigValue = 1;

    public void SetData(int value) => qualityConfigValue = value;

    /// <summary>Stores the choice, and that the player needn't be asked again.</summary>
    public void UpdateSaveData()
    {
        PopupConfigUtility.SetConfigValue(SaveManager.Key.Config_Quality, qualityConfigValue);
        SaveManager save = GameManager.Instance.SaveManager;
        save.SetValue(SaveManager.Key.IsShowQualitySelect, 1);
        save.Save();
    }
}

[FromTemplate]
public sealed class PopupQualitySelectView : PopupViewBase
{
    const int High = 1;

    /// <summary>The choices in the order of the setting's values: the low quality first.</summary>
    VEMRadioButtonGroup radioGroup = null!;

    /// <summary>The quality that the player has selected, as the setting's value.</summary>
    public Observable<int> OnSelectChange => radioGroup.OnSelectedChanged.Select(group => group.SelectedIndex);

    /// <summary>The choice can be changed in the settings, so even steady taps accept it when the player can have read it.</summary>
    protected override bool IsOnlyToRead => true;

    public override void Initialize(IPopupData popupData, int[] buttonIds, string[]? buttonSeNames)
    {
        base.Initialize(popupData, buttonIds, buttonSeNames);
        radioGroup.UpdateSelected(High);
    }
}

/// <summary>Asks the player for the quality of the game's pictures.</summary>
public sealed class PopupQualitySelectPresenter()
    : PopupPresenterBase<PopupQualitySelectModel, PopupQualitySelectView>("Prefab/Popup/Title/PopupQualitySelectView")
{
    protected override Task Setup(PopupQualitySelectModel quality, PopupQualitySelectView choice)
    {
        choice.OnSelectChange.Subscribe(quality.SetData);
        return choice.UpdateView(quality);
    }
}
