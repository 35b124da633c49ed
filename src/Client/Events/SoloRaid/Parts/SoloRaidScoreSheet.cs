namespace VEM.Events;

/// <summary>The scores of a run's rounds, and their total.</summary>
[FromTemplate]
public sealed class SoloRaidScoreSheet : Component
{
    VEMTextLabel totalScoreText = null!;
    List<SoloRaidRoundScoreView> roundScoreViews = [];

    [FromTemplate(Optional = true)]
    SceneObject? noneTextRoot;

    public void UpdateView(SoloRaidRoundScoreEntity[] rounds, string total)
    {
        totalScoreText.SetText(total);
        noneTextRoot?.SetActive(rounds.Length == 0);
        foreach (var (place, view) in roundScoreViews.Index())
        {
            view.Object.SetActive(place < rounds.Length);
            if (place < rounds.Length)
                view.UpdateView(rounds[place]);
        }
    }
}
