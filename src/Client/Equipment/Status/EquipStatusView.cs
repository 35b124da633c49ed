namespace VEM.Equipment;

/// <summary>
/// The window beside the equipment lists. It shows the selected piece, and a preview of how strengthening would change it.
/// </summary>
[FromTemplate]
public sealed partial class EquipStatusView : Component
{
    SlidingWindow slide = null!;
    SceneObject NoDataObject = null!;
    SceneObject InfoObject = null!;
    EquipLockView lockView = null!;
    EquipCommonIconView equipIcon = null!;
    SceneObject awakeLight = null!;
    VEMTextLabel equipName = null!;
    VEMTextLabel equipPart = null!;
    EquipRiseTextView equipLimitBreak = null!;
    EquipRiseTextView equipResonance = null!;
    SceneObject parameterRoot = null!;
    EquipParameterRows parameters = null!;
    EquipAbilityView ability = null!;

    /// <summary>Shown instead of the ability if a piece has none.</summary>
    SceneObject emblem = null!;

    SceneObject wearerRoot = null!;
    VEMTextLabel EquipCharaName = null!;
    SceneObject enchantRoot = null!;

    /// <summary>One row for each enchantment slot, starting with slot 1.</summary>
    List<EquipEnchantElementView> enchantElementViews = [];

    /// <summary>The button that switches between parameters and enchantments.</summary>
    ButtonWrapper changeBtn = null!;

    public Observable<Unit> OnClickLock => lockView.OnClick.WithoutDoubles();
    public Observable<Unit> OnClikChangeBtn => changeBtn.OnClick.WithoutDoubles();

    public bool IsEnchantShown => enchantRoot.ActiveSelf;

    public void Initialize()
    {
        lockView.Initialize();
        GageSkipPanel.Initialize(CustomeEventType.Click);
        NotSelect();
    }

    public void NotSelect()
    {
        NoDataObject.SetActive(true);
        InfoObject.SetActive(false);
    }

    /// <param name="isSelectEnchant">Whether to show the enchantments instead of the parameters, if the piece has any.</param>
    public void Setup(EquipDataModel model, bool isSelectEnchant)
    {
        NoDataObject.SetActive(false);
        InfoObject.SetActive(true);
        equipName.SetText(model.EquipName);
        equipPart.SetText(EquipListUtility.GetEquipPartTypeText(model));
        UpdateIcon(model);
        UpdateLock(model.IsLock);
        ShowGrowth(model);
        parameters.Show(model);
        UpdateAbilityText(model.EquipSkillData.SkillDetail);
        foreach (EquipEnchantElementView frame in enchantElementViews)
            frame.Object.SetActive(false);
        UpdateEnchant(model.EquipEnchantFrameSkillPairModels);
        UpdateStatusRoot(isSelectEnchant && model.EquipEnchantFrameSkillPairModels.Count > 0);
        UpdateActiveChangeBtn(model.IsEquipAwake);
        ShowWearer(model);
    }

    void ShowGrowth(EquipDataModel model)
    {
        bool isMax = model.EquipLevel >= model.MaxEquipLevel;
        UpdateLevel(model.EquipLevel, model.MaxEquipLevel, model.CurrentExp, model.MaxExp);
        UpdateActiveMax(isMax);
        UpdateNextLvExpText(model.MaxExp - model.CurrentExp, isMax);
        UpdateActiveCountText(model.IsEquipAwake);
        UpdateLimitView(model.LimitBreakCount, model.MaxLimitBreakCount, isRise: false);
        UpdateResonanceView(model.ResonanceCount, model.MaxResonanceCount, isRise: false);
    }

    void ShowWearer(EquipDataModel model)
    {
        var (name, title, _) = model.EquippedUnit;
        wearerRoot.SetActive(model.IsWorn);
        EquipCharaName.SetText(title.Length > 0 ? $"[{title}]\r\n{name}" : name);
    }

    public void UpdateIcon(EquipDataModel model)
    {
        equipIcon.Show(model).Forget();
        // Remove the mark for worn pieces, because the window names the wearer.
        equipIcon.UpdateHasReceived(received: false);
        awakeLight.SetActive(model.IsEquipAwake);
    }

    /// <summary>Updates the lock button and the lock on the icon.</summary>
    public void UpdateLock(bool isLock)
    {
        lockView.ChangeButton(isLock);
        equipIcon.SetLock(isLock);
    }

    public void SetSpecialWeaponIcon(bool isSpecialWeapon) => equipIcon.SetSpecialWeapon(isSpecialWeapon);

    /// <summary>Shows the number of resonances for an awakened piece, and the number of limit breaks for others.</summary>
    public void UpdateActiveCountText(bool isAwake)
    {
        equipResonance.Object.SetActive(isAwake);
        equipLimitBreak.Object.SetActive(!isAwake);
    }

    public void UpdateLimitView(int limit, int maxLimit, bool isRise) => equipLimitBreak.SetText(limit, maxLimit, isRise);

    public void UpdateResonanceView(int resonance, int maxResonance, bool isRise) =>
        equipResonance.SetText(resonance, maxResonance, isRise);

    public void UpdateStatusUpText(EquipParameterType type, int value, int upValue) => parameters.ShowRise(type, value, upValue);

    public void UpdateAbilityText(string text)
    {
        ability.Show(text);
        emblem.SetActive(text.Length == 0);
    }

    /// <summary>Shows either the enchantments, or the parameters and the ability.</summary>
    public void UpdateStatusRoot(bool isDisplayEnchant)
    {
        parameterRoot.SetActive(!isDisplayEnchant);
        enchantRoot.SetActive(isDisplayEnchant);
    }

    /// <summary>Draws the given enchantments again. The others stay as they are.</summary>
    public void UpdateEnchant(IEnumerable<EquipEnchantFrameSkillPairModel> models)
    {
        foreach (EquipEnchantFrameSkillPairModel pair in models)
            enchantElementViews.ElementAtOrDefault(pair.FrameModel.FrameNo - 1)?.Show(pair);
    }

    public void UpdateActiveChangeBtn(bool isActive) => changeBtn.Object.SetActive(isActive);

    public Task ShowWindow() => slide.Show();

    public Task HideWindow() => slide.Hide();
}
