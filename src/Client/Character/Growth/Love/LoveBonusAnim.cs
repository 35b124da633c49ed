namespace VEM.Character;

/// <summary>Celebrates a new love level, which is shown in a heart.</summary>
[FromTemplate]
public sealed class LoveBonusAnim : Celebration
{
    VEMTextLabel levelText = null!;

    public void UpdateView(int level) => levelText.SetText($"{level}");
}
