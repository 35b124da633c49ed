/*
 * Answers the detail of a camp boss, adding to the common stage detail its lock state, its
 * attempts and the price of its release.
 */
namespace VEM.Network.Domain;

public class QuestCampStageDetailRepostiry : IResult
{
    public QuestCampStageDetailEntity result = new();
}

public class QuestCampStageDetailEntity : QuestStageDetailResultEntity
{
    public int is_unlock;
    public int challenge_count;
    public int is_challenge;
    public int is_display_clear_team;

    /// <summary>The price of releasing the boss.</summary>
    public CampCostItemDataEntity unlock_item_data = new();
}
