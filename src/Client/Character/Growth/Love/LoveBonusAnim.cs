namespace VEM.Character;

/// <summary>Celebrates a new love level, which stands in a heart.</summary>
public sealed class LoveBonusAnim : Celebration
{
    [FromTemplate]
    VEMTextLabel levelText = null!;

    public void UpdateView(int level) => levelText.SetText($"{level}");
}
