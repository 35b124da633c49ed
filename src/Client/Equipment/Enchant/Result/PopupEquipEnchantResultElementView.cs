namespace VEM.Equipment;

/// <summary>A frame that can reveal a draw: its gauge sweeps up to the value, and the tier's mark lands beside it.</summary>
[FromTemplate]
public sealed class PopupEquipEnchantResultElementView : Component
{
    EquipEnchantElementView element = null!;

    /// <summary>Lies over the effect until its turn has come.</summary>
    SceneObject veil = null!;

    /// <summary>Lies on the gauge while it runs.</summary>
    SceneObject gaugeShine = null!;

    /// <summary>By tier, from 1. Each plays when it appears.</summary>
    List<SceneObject> tireRoots = [];

    /// <summary>Seconds for the whole range.</summary>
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
        // A range without width has no way to go.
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
