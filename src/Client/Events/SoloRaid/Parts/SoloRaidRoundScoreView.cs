namespace VEM.Events;

[FromTemplate]
public sealed class SoloRaidRoundScoreView : Component
{
    VEMTextLabel titleText = null!;
    VEMTextLabel scoreText = null!;

    public void UpdateView(SoloRaidRoundScoreEntity round)
    {
        titleText.SetText($"ROUND{round.wave}");
        scoreText.SetText(RoundScores.Points(round.score));
    }
}
