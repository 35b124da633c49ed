namespace VEM.Missions;

/// <summary>How far a tower was climbed.</summary>
public sealed class FinisEventTrophyDetailView : Component
{
    [FromTemplate]
    QuestSpriteScore starCount = null!;

    [FromTemplate]
    QuestSpriteScore maxStarCount = null!;

    [FromTemplate]
    QuestSpriteScore reachedFloor = null!;

    [FromTemplate]
    QuestSpriteScore maxReachedFloor = null!;

    public void UpdateView(TrophyDetailEntity detail)
    {
        starCount.UpdateScore(detail.get_star_count);
        maxStarCount.UpdateScore(detail.max_get_star_count);
        reachedFloor.UpdateScore(detail.reached_floor);
        maxReachedFloor.UpdateScore(detail.max_reached_floor);
    }
}
