namespace VEM.Equipment;

/// <summary>An enchantment that is revealed: its gauge rises to the value, and then the icon of its tier appears.</summary>
[FromTemplate]
public sealed class PopupEquipEnchantResultElementView : Component
{
    EquipEnchantElementView element = null!;

    /// <summary>Covers the effect until it is revealed.</summary>
    SceneObject veil = null!;

    /// <summary>The shine on the gauge while it rises.</summary>
    SceneObject gaugeShine = null!;

    /// <summary>One icon for each tier, starting with 1. Its animation plays when it becomes visible.</summary>
    List<SceneObject> tireRoots = [];

    /// <summary>The number of seconds that the gauge needs for its whole range.</summary>
    public float GaugeAnimationTime { get; set; } = 0.8f;

    public void Show(EquipEnchantFrameSkillPairModel? pair, bool isLeftOut)
    {
        Object.SetActive(pair is not null);
        element.Show(pair, shines: false, isLeftOut);
        veil.SetActive(false);
        ShowTier(0);
    }

    public void Veil(bool keepsEffect)
    {
        element.HideValue();
        veil.SetActive(!keepsEffect);
    }

    public async Task Reveal(EquipEnchantFrameSkillPairModel pair, CancellationToken stop)
    {
        EquipEnchantSkillModel skill = pair.FrameModel.EnchantSkillModel;
        Show(pair, isLeftOut: false);
        if (pair.SkillEffectModel is { } range)
            await Sweep(range.GaugeMinValue, skill.EffectValue, range.MaxValue, stop);
        element.Show(pair);
        ShowTier(skill.EffectRarity);
        GameUtility.PlaySe(skill.EffectRarity == EquipEnchantElementView.BestTier ? SmithySe.BestTier : SmithySe.Tier);
    }

    async Task Sweep(float min, float value, float max, CancellationToken stop)
    {
        element.HideValue();
        gaugeShine.SetActive(true);
        // If minimum and maximum are equal, the gauge doesn't move.
        for (float shown = min; shown < Math.Min(value, max); shown += (max - min) * Clock.Delta / GaugeAnimationTime)
        {
            element.UpdateEffectValueGauge(min, shown, max);
            await Clock.NextFrame(stop);
        }
        gaugeShine.SetActive(false);
    }

    void ShowTier(int tier)
    {
        foreach (var (index, root) in tireRoots.Index())
            root.SetActive(index + 1 == tier);
    }
}
