namespace VEM.Events;

/// <summary>The scores of the current run. The player can switch to the scores of the best run.</summary>
[FromTemplate]
public sealed class TeamTopSoloRaidScoreView : Component
{
    SoloRaidScoreSheet currentScoreView = null!;
    SoloRaidScoreSheet maxScoreView = null!;

    public void UpdateView(SoloRaidRoundScoreEntity[] current, SoloRaidRoundScoreEntity[] best)
    {
        currentScoreView.UpdateView(current, RoundScores.Points(current.Total()));
        maxScoreView.UpdateView(best, RoundScores.Points(best.Total()));
    }

    public void ChangeScoreView()
    {
        bool showsBest = maxScoreView.Object.IsActive;
        currentScoreView.Object.SetActive(showsBest);
        maxScoreView.Object.SetActive(!showsBest);
    }
}
