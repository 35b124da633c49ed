namespace VEM.Equipment;

/// <summary>One enchant frame: the effect that it holds, its tier, and where its value lies in the effect's range.</summary>
[FromTemplate]
public sealed class EquipEnchantElementView : Component
{
    public const int BestTier = 1;

    SceneObject rareGround = null!;
    SpriteView effectIcon = null!;
    VEMTextLabel effectNameText = null!;
    VEMTextLabel effectValueText = null!;

    /// <summary>Covers the bar from its far end: the higher the value, the less it covers.</summary>
    Slider effectValueGauge = null!;

    SceneObject godIconRoot = null!;
    SceneObject godIconEffectRoot = null!;
    Image tireIconImage = null!;

    /// <summary>From the second tier down; lower tiers share the last one.</summary>
    [FromTemplate]
    Sprite[] tireIconSprites = [];

    SceneObject grayRoot = null!;
    SceneObject lockIcon = null!;

    public static string IconPath(int iconId) => $"Assets/AssetBundles/Sprites/Icon/Enchant/enchantment_{iconId:0000}.png";

    /// <summary>Shows a frame, grey while it is closed; without one, or without its range, the row hides.</summary>
    /// <param name="shines">Whether the best tier does, in an open frame.</param>
    /// <param name="isLeftOut">Greys an open frame too, for a draw that does not touch it.</param>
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

    /// <summary>Leaves the effect alone on the row, with an empty gauge.</summary>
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

    /// <param name="isDisplayEffect">Whether the best tier shines.</param>
    public void UpdateTireIcon(int tire, bool isDisplayEffect)
    {
        godIconRoot.SetActive(tire == BestTier);
        godIconEffectRoot.SetActive(tire == BestTier && isDisplayEffect);
        tireIconImage.Object.SetActive(tire != BestTier);
        if (tire > BestTier)
            tireIconImage.Sprite = tireIconSprites[Math.Min(tire - BestTier, tireIconSprites.Length) - 1];
    }

    /// <summary>Greys a frame that is closed or left out of a draw.</summary>
    public void UpdateActiveGrayRoot(bool isActive) => grayRoot.SetActive(isActive);
}
