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

[FromTemplate]
public sealed class PopupQualitySelectView : PopupViewBase
{
    const int High = 1;

    /// <summary>The light pictures first, as the settings count them.</summary>
    VEMRadioButtonGroup radioGroup = null!;

    /// <summary>Tells the number of the choice.</summary>
    public Observable<int> OnSelectChange => radioGroup.OnSelectedChanged.Select(group => group.SelectedIndex);

    public override void Initialize(IPopupData popupData, int[] buttonIds, string[]? buttonSeNames)
    {
        base.Initialize(popupData, buttonIds, buttonSeNames);
        radioGroup.UpdateSelected(High);
    }
}

/// <summary>Asks how fine the game's pictures shall be.</summary>
public sealed class PopupQualitySelectPresenter()
    : PopupPresenterBase<PopupQualitySelectModel, PopupQualitySelectView>("Prefab/Popup/Title/PopupQualitySelectView")
{
    protected override Task Setup(PopupQualitySelectModel quality, PopupQualitySelectView choice)
    {
        choice.OnSelectChange.Subscribe(quality.SetData);
        return choice.UpdateView(quality);
    }
}
