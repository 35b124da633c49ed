namespace VEM.Gacha;

/// <summary>Shows the current step of a gacha that has several steps, and the note that each step gives a bonus.</summary>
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
