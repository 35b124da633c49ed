namespace VEM.Events;

public sealed class SoloRaidRoundScoreView : Component
{
    [FromTemplate]
    VEMTextLabel titleText = null!;

    [FromTemplate]
    VEMTextLabel scoreText = null!;

    public void UpdateView(SoloRaidRoundScoreEntity round)
    {
        titleText.SetText($"ROUND{round.wave}");
        scoreText.SetText(RoundScores.Points(round.score));
    }
}
