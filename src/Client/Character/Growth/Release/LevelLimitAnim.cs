namespace VEM.Character;

/// <summary>Celebrates a raised level limit: the lock bursts, and a new mark appears in its row.</summary>
[FromTemplate]
public sealed class LevelLimitAnim : Celebration
{
    MarkRowView limitStars = null!;
    VEMTextLabel limitText = null!;

    public void UpdateView(int releases, int maxLv)
    {
        limitStars.UpdateView(releases, CharaDetailLimitReleaseView.MarkCount, isGained: true);
        limitText.SetText($"{maxLv}");
    }
}
