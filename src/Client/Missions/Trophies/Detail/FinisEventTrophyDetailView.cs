namespace VEM.Missions;

/// <summary>Shows how many stars and floors the player has reached in a tower.</summary>
[FromTemplate]
public sealed class FinisEventTrophyDetailView : Component
{
    QuestSpriteScore starCount = null!;
    QuestSpriteScore maxStarCount = null!;
    QuestSpriteScore reachedFloor = null!;
    QuestSpriteScore maxReachedFloor = null!;

    public void UpdateView(TrophyDetailEntity detail)
    {
        starCount.UpdateScore(detail.get_star_count);
        maxStarCount.UpdateScore(detail.max_get_star_count);
        reachedFloor.UpdateScore(detail.reached_floor);
        maxReachedFloor.UpdateScore(detail.max_reached_floor);
    }
}
