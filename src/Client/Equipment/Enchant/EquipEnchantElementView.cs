namespace VEM.Equipment;

/// <summary>One enchantment: its effect, its tier, and a gauge that shows where its value is within the effect's range.</summary>
[FromTemplate]
public sealed class EquipEnchantElementView : Component
{
    public const int BestTier = 1;

    SceneObject rareGround = null!;
    SpriteView effectIcon = null!;
    VEMTextLabel effectNameText = null!;
    VEMTextLabel effectValueText = null!;

    /// <summary>The cover over the end of the gauge's bar. The higher the value, the less is covered.</summary>
    Slider effectValueGauge = null!;

    SceneObject godIconRoot = null!;
    SceneObject godIconEffectRoot = null!;
    Image tireIconImage = null!;

    /// <summary>The icons of the tiers, starting with the second best. Tiers without an icon of their own use the last one.</summary>
    [FromTemplate]
    Sprite[] tireIconSprites = [];

    SceneObject grayRoot = null!;
    SceneObject lockIcon = null!;

    public static string IconPath(int iconId) => $"Assets/AssetBundles/Sprites/Icon/Enchant/enchantment_{iconId:0000}.png";

    /// <summary>
    /// Shows an enchantment slot. A closed slot is grey. If there is no slot, or its range is unknown, the row is hidden.
    /// </summary>
    /// <param name="shines">Whether the icon of the best tier shines, if the slot is open.</param>
    /// <param name="isLeftOut">Whether the slot is grey even if it is open, because its enchantment isn't replaced.</param>
    public void Show(EquipEnchantFrameSkillPairModel? pair, bool shines = true, bool isLeftOut = false)
    {
        Object.SetActive(pair?.SkillEffectModel is not null);
        if (pair is not (var frame, { } effect))
            return;
        rareGround.SetActive(frame.IsRare);
        UpdateView(frame.EnchantSkillModel, effect);
        UpdateTireIcon(frame.EnchantSkillModel.EffectRarity, isDisplayEffect: shines && frame.IsEnchantRelease);
        UpdateActiveGrayRoot(isLeftOut || !frame.IsEnchantRelease);
        lockIcon.SetActive(!frame.IsEnchantRelease);
    }

    /// <summary>Shows only the effect, with an empty gauge.</summary>
    public void HideValue()
    {
        UpdateEffectValueText("");
        UpdateEffectValueGauge(0, 0, 1);
        godIconRoot.SetActive(false);
        godIconEffectRoot.SetActive(false);
        tireIconImage.Object.SetActive(false);
    }

    public void UpdateView(EquipEnchantSkillModel skillModel, EquipEnchantSkillEffectModel skillEffectModel)
    {
        UpdateEffectIcon(skillEffectModel.IconId);
        UpdateEffectNameText(skillEffectModel.SkillName);
        UpdateEffectValueGauge(skillEffectModel.GaugeMinValue, skillModel.EffectValue, skillEffectModel.MaxValue);
        UpdateEffectValueText($"+{skillModel.EffectValue}{skillEffectModel.SkillEffectUnit}");
    }

    public void UpdateEffectIcon(int iconId) => effectIcon.UpdateRender(IconPath(iconId)).Forget();

    public void UpdateEffectNameText(string name) => effectNameText.SetText(name);

    public void UpdateEffectValueText(string? value) => effectValueText.SetText(value ?? "");

    public void UpdateEffectValueGauge(float minValue, float currentValue, float maxValue)
    {
        (effectValueGauge.Min, effectValueGauge.Max) = (minValue, maxValue);
        effectValueGauge.Value = maxValue - currentValue + minValue;
    }

    /// <param name="isDisplayEffect">Whether the icon of the best tier shines.</param>
    public void UpdateTireIcon(int tire, bool isDisplayEffect)
    {
        godIconRoot.SetActive(tire == BestTier);
        godIconEffectRoot.SetActive(tire == BestTier && isDisplayEffect);
        tireIconImage.Object.SetActive(tire != BestTier);
        if (tire > BestTier)
            tireIconImage.Sprite = tireIconSprites[Math.Min(tire - BestTier, tireIconSprites.Length) - 1];
    }

    /// <summary>Sets whether the enchantment is grey, because its slot is closed, or because it isn't replaced.</summary>
    public void UpdateActiveGrayRoot(bool isActive) => grayRoot.SetActive(isActive);
}
