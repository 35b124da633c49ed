namespace VEM.Gacha;

/// <summary>Tells a step-up's step, and that each brings a bonus.</summary>
[FromTemplate]
public sealed class GachaStepView : Component
{
    VEMTextLabel stepText = null!;

    public void Show(GachaModel gacha)
    {
        Object.SetActive(gacha.GachaType == GachaType.Stepup);
        stepText.SetText($"STEP{gacha.StepCount}");
    }
}
